import { useState } from 'react';
import { View } from 'react-native';

import { Images } from '@/common/images';
import { sectionColor } from '@/common/palette';
import { questionTypes, toSectionDetail } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppContinueButton } from '@/components/AppContinueButton';
import { ScrollView } from '@/components/basics';
import { MicrophoneModal } from '@/components/dialogs/MicrophoneModal';
import { QuestionNotFoundModal } from '@/components/dialogs/QuestionNotFoundModal';
import { ListItem } from '@/components/ListItem';
import type { ListPatch } from '@/components/questionList/listRequest';
import { PaginationItems } from '@/components/questionList/PaginationItems';
import { PracticeFilter } from '@/components/questionList/PracticeFilter';
import { PredictionFilter } from '@/components/questionList/PredictionFilter';
import { QuestionRow } from '@/components/questionList/QuestionRow';
import { SearchQuestion } from '@/components/questionList/SearchQuestion';
import { TotalQuestion } from '@/components/questionList/TotalQuestion';
import type { QuestionListHandle } from '@/components/questionList/useQuestionList';
import { emptyList } from '@/store/questionList';

const long = 'Rechtschutzversicherungsgesellschaften and what they tell their customers every year';
const question = {
  question_id: 1,
  hash_id: '12345',
  hash_tags: 'Tides',
  isAppeared: false,
  appearedCount: 4,
  bookmarkData: { isBookmarked: 0, level: '' as const },
  isNewQuestion: true,
  is_prediction: 0,
  isPracticed: 0,
  practiceCount: 0,
};
const figures = { practice_count: 250, total: 1200, percentage_count: 21, new_question_count: 3 };

/** What question lists are made of, in each section's colour. */
export default function Lists() {
  const theme = useTheme();
  return (
    <ScrollView contentContainerStyle={{ gap: space.l, paddingVertical: space.xl }}>
      {([0, 1, 2, 3] as const).map((section) => (
        <Pieces key={section} color={sectionColor(theme, section)} section={section} />
      ))}
      <Dialogs />
    </ScrollView>
  );
}

function Pieces({ color, section }: { color: string; section: number }) {
  const [state, setState] = useState({ ...emptyList, totalPageNumber: 300, isSkeleton: false });
  const change = async (patch: ListPatch) => {
    setState({ ...state, ...patch });
    return undefined;
  };
  const reload = () => change({});
  const list: QuestionListHandle = {
    state,
    isMp3: false,
    isLoading: false,
    change,
    reload,
  };
  const type = questionTypes.find(({ activeIndex }) => activeIndex === section);
  return (
    <>
      {type && <ListItem item={toSectionDetail(type)} color={color} progressBarColor={color} />}
      <ListItem
        item={{ textName: long, imageFile: Images.rwb, ...figures, total_prediction: 60 }}
        color={color}
        progressBarColor={color}
      />
      <View>
        <PracticeFilter color={color} list={list} />
        <PredictionFilter color={color} list={list} />
        <AppContinueButton color={color} title={`12345 : ${long}`} description="To be continued" />
        <SearchQuestion color={color} list={list} />
        <TotalQuestion color={color} list={list} subCategory="repeat-sentence" />
        <PaginationItems color={color} list={list} />
      </View>
      <QuestionRow
        item={question}
        color={color}
        imageFile={Images.ra}
        line="#12345"
        badges={[]}
        onPress={() => {}}
      />
      <QuestionRow
        item={{
          ...question,
          hash_tags: long,
          isAppeared: true,
          bookmarkData: { isBookmarked: 1, level: 2 },
        }}
        color={color}
        imageFile={Images.ra}
        caption="12345"
        line={long}
        badges={[{ label: 'Prediction', color: 'section' }]}
        onPress={() => {}}
      />
    </>
  );
}

function Dialogs() {
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  return (
    <>
      <AppButton label="Headset" onPress={() => setShown('headset')} />
      <AppButton label="Missing question" onPress={() => setShown('missing')} />
      {shown === 'headset' && <MicrophoneModal onRequestClose={close} />}
      <QuestionNotFoundModal
        visible={shown === 'missing'}
        onClose={close}
        onSubmit={async () => true}
      />
    </>
  );
}
