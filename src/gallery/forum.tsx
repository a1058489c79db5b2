import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { ask, EndPoints } from '@/api';
import { questionDetailReply, questionListPage, userData } from '@/api/records';
import { Storage } from '@/common/storage';
import { scoreQuestionTypes, type SectionDetail } from '@/common/taskTypes';
import { space } from '@/common/theme';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { TaskType } from '@/components/practice/taskType';
import { Forum } from '@/components/scores/forum/Forum';
import { ActiveQuestion, Forum as Discussion, store } from '@/store';

const [section] = scoreQuestionTypes as [SectionDetail];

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
              <Forum />
            </TaskType>
          </ScrollView>
        </AppContainer>
      </NavigationContainer>
    </Provider>
  );
}
