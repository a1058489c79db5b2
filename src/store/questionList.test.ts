import { mp3QuestionDetail } from '@/api/records/playlist';
import { questionDetailReply, questionListItem } from '@/api/records/question';

import { newStore } from '.';
import { ActiveQuestion } from './activeQuestion';
import { AudioSections, restorePlayback } from './audioSections';
import { countQuestions } from './questionList';

const marked = { isBookmarked: 1, level: 2 };
const unmarked = { isBookmarked: 0, level: '' as const };

const rows = [7, 8].map((question_id) =>
  questionListItem({ question_id, bookmarkData: marked, practiceCount: 2, appearedCount: 5 }),
);
const { updateActiveQuestionState, updateAppearValue, updatePracticeCount } =
  ActiveQuestion.actions;

/** A page with the questions 7 and 8; one question is open. */
function practise(question_id: number, predictValue: 1 | 4 = 1) {
  const store = newStore();
  const activeSelectedQuestionDetails = questionDetailReply({
    detail: { question_id, bookmarkData: marked, practiceCount: 2, appearedCount: 5 },
  });
  store.dispatch(
    updateActiveQuestionState({ questionList: rows, predictValue, activeSelectedQuestionDetails }),
  );
  const question = () => {
    const {
      questionList,
      activeSelectedQuestionDetails: open,
      ...rest
    } = store.getState().ActiveQuestion;
    return {
      ...rest,
      detail: open.detail,
      row: questionList?.find((row) => row.question_id === 7),
    };
  };
  return { store, question };
}

test.each([
  ['with the bookmarked filter an unmarked question leaves the page', 7, 4, [8]],
  ['with all questions it stays', 7, 1, [7, 8]],
  ['a question from elsewhere leaves the page as it is', 9, 4, [7, 8]],
] as const)('%s, in practice and in playlists', (_, open, predictValue, left) => {
  const { store } = practise(open, predictValue);
  const activeSelectedQuestionDetails = mp3QuestionDetail({ question_id: open });
  store.dispatch(
    AudioSections.actions.updateAudioSectionState({
      questionList: rows,
      predictValue,
      activeSelectedQuestionDetails,
    }),
  );

  store.dispatch(ActiveQuestion.actions.updateBookMark({ question_id: open, data: unmarked }));
  const { ActiveQuestion: practice, AudioSections: before } = store.getState();
  expect(practice.questionList?.map((row) => row.question_id)).toEqual(left);
  expect(practice.activeSelectedQuestionDetails.detail?.bookmarkData).toEqual(unmarked);
  expect(before.questionList).toHaveLength(2);

  store.dispatch(AudioSections.actions.updateBookMark({ question_id: open, data: unmarked }));
  const { questionList } = store.getState().AudioSections;
  expect(questionList?.map((row) => row.question_id)).toEqual(left);
});

test('a list of bookmarks no longer counts who has lost theirs, on whatever page they stand', () => {
  const store = newStore();
  const { updateAudioSectionState, updateBookMark } = AudioSections.actions;
  const page = { questionList: rows, questionId: ['7', '8', '30'], totalQuestionCount: 3 };
  store.dispatch(updateAudioSectionState({ ...page, predictValue: 4 }));
  const countAfter = (question_id: number, data: typeof marked | typeof unmarked) => {
    store.dispatch(updateBookMark({ question_id, data }));
    return countQuestions(store.getState().AudioSections);
  };
  expect([countAfter(7, unmarked), countAfter(30, unmarked), countAfter(30, marked)]).toEqual([
    2, 1, 2,
  ]);
  store.dispatch(updateAudioSectionState({ predictValue: 1 }));
  expect(countQuestions(store.getState().AudioSections)).toBe(3);
});

test('a bookmark marks its own question, also when the next one plays by then', () => {
  const store = newStore();
  const activeSelectedQuestionDetails = mp3QuestionDetail({ question_id: 8 });
  const { updateAudioSectionState, updateBookMark } = AudioSections.actions;
  store.dispatch(updateAudioSectionState({ questionList: rows, activeSelectedQuestionDetails }));
  store.dispatch(updateBookMark({ question_id: 7, data: unmarked }));
  const { questionList, activeSelectedQuestionDetails: playing } = store.getState().AudioSections;
  expect(questionList?.map((row) => row.bookmarkData)).toEqual([unmarked, marked]);
  expect(playing).toBe(activeSelectedQuestionDetails);
});

test('practising and reporting count on the question and on its row', () => {
  const { store, question } = practise(7);
  const both = (values: object) =>
    expect(question()).toMatchObject({ detail: values, row: values });

  store.dispatch(updatePracticeCount());
  store.dispatch(updatePracticeCount());
  both({ practiceCount: 4, isPracticed: 1 });

  store.dispatch(updateAppearValue({ isIncrease: true }));
  store.dispatch(updateAppearValue({ isIncrease: true }));
  both({ appearedCount: 7, isAppeared: true });

  store.dispatch(updateAppearValue({ isIncrease: false }));
  both({ appearedCount: 6, isAppeared: true });

  // Others have reported it too, this student no longer.
  store.dispatch(updateAppearValue({ isIncrease: false }));
  both({ appearedCount: 5, isAppeared: false });
  expect(question().appearLength).toBe(0);
});

test('leaving a section keeps the chosen speakers', () => {
  const { store, question } = practise(7);
  const selectedSpeakerForTrackPlayer = { 7: { speaker_id: 3 } };
  store.dispatch(updateActiveQuestionState({ selectedSpeakerForTrackPlayer, totalPageNumber: 9 }));
  store.dispatch(ActiveQuestion.actions.clearQuestionDetails());
  expect(question()).toMatchObject({
    selectedSpeakerForTrackPlayer,
    totalPageNumber: 1,
    detail: undefined,
  });
});

test('stored playback settings come back, and what was never chosen keeps its standard', () => {
  const store = newStore();
  const stored = {
    isShuffleList: true,
    isRepeatCurrentTrackForTwoTimes: false,
    isRepeatCurrentTrackForThreeTimes: true,
    isRepeatCurrentTrackForFiveTimes: false,
    totalRepeatCountForTrack: 1,
    speedRate: undefined,
  };
  store.dispatch(AudioSections.actions.updateAudioSectionState(restorePlayback(stored)));
  store.dispatch(AudioSections.actions.clearAllAudioSectionState());
  expect(store.getState().AudioSections).toMatchObject({
    isShuffleList: true,
    totalRepeatCountForTrack: 3,
    speedRate: 1,
  });
});
