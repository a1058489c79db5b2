import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { ask, EndPoints } from '@/api';
import { discussionComment, questionDetailReply, questionListPage, userData } from '@/api/records';
import { Storage } from '@/common/storage';
import { scoreQuestionTypes, type SectionDetail } from '@/common/taskTypes';
import { space } from '@/common/theme';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { TaskType } from '@/components/practice/taskType';
import { Forum } from '@/components/scores/forum/Forum';
import { ForumDesign } from '@/components/scores/forum/ForumDesign';
import { ActiveQuestion, Forum as Discussion, store } from '@/store';

const [section] = scoreQuestionTypes as [SectionDetail];

const long =
  'The speaker swallows the last word of every sentence, so read the passage aloud first. ';
const photos = [1, 2, 3].map(
  (place) =>
    `data:image/svg+xml,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="${place * 400}"><rect width="100%" height="100%" fill="hsl(${place * 90} 60% 60%)"/></svg>`,
    )}`,
);

/** What the sandbox lacks. */
const posts = [
  {
    comment_type: 0,
    exam_date: '2026-03-09',
    exam_venue_name: 'Australia/New South Wales/Sydney, Alliance Test Centre',
    student_name: 'Venkatanarasimharajuvaripeta Lakshminarayanan',
    likeCnt: 1284,
    hasLike: 1,
  },
  { comment_type: 1, comment_content: long.repeat(6), student_name: long },
  {
    comment_type: 2,
    comment_content: `https://example.org/${'a'.repeat(90)}`,
    comment_image_arr: photos,
  },
].map((post, id) => discussionComment({ date_created: '2026-03-09 18:30:00', id, ...post }));

/** The newest question has many posts, the third none. */
async function open(place: number) {
  const login = { whitelabel_id: 7, username: 'amy', password: 'practice' };
  const student = await ask(EndPoints.whiteLabelLogin, login, { read: userData });
  if (student) await Storage.setUserData(student.data);
  const page = await ask(
    EndPoints.questions,
    { questionType: section.type, filter_value: 1, practice_value: 3, page: 1, pageSize: 20 },
    { read: questionListPage, how: 'form' },
  );
  const question = await ask(
    EndPoints.getQuestionDetail,
    {
      question_type: section.type,
      question_id: page?.data.idList.split(',')[place],
      requireQIdList: false,
    },
    { read: questionDetailReply, how: 'form' },
  );
  store.dispatch(Discussion.actions.clearForumList());
  store.dispatch(
    ActiveQuestion.actions.updateActiveQuestionState({
      activeSelectedQuestionDetails: question?.data,
      activeSectionDetail: section,
    }),
  );
}

export default function ForumPage() {
  const [place, setPlace] = useState(0);
  useEffect(() => void open(place), [place]);
  return (
    <Provider store={store}>
      <NavigationContainer>
        <AppContainer>
          <ScrollView contentContainerStyle={{ gap: space.l, padding: space.l }}>
            <Touchable onPress={() => setPlace((place + 1) % 4)}>
              <Text>{`Question ${place + 1}`}</Text>
            </Touchable>
            <TaskType value={section}>
              {place === 0 && posts.map((post) => <ForumDesign key={post.id} items={post} />)}
              <Forum />
            </TaskType>
          </ScrollView>
        </AppContainer>
      </NavigationContainer>
    </Provider>
  );
}
