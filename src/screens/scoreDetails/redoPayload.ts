import { Const } from '@/common/constants';
import type { RedoPayload, ScoreDetailsParams } from '@/common/navigation';
import { type SectionDetail, sections } from '@/common/taskTypes';

type Times = Pick<RedoPayload, 'countDown' | 'recordLimit' | 'recordCountDown'>;

/** The times that a task gives in a mock test. Reading has no limit of its own. */
function timesOf({ type, activeIndex }: SectionDetail): Times {
  const { mockTestSpeaking, mockTestWriting, mockTestListening } = Const;
  switch (activeIndex) {
    case 0: {
      const { countDown, recordLimit, recordCountDown } = mockTestSpeaking[type] ?? {};
      return { countDown, recordLimit, recordCountDown };
    }
    case 1:
      return { recordLimit: mockTestWriting[type]?.countDown };
    case 2:
      return {};
    case 3:
      return { countDown: mockTestListening[type]?.countDown };
  }
}

/** What it takes to ask the question of a scored mock test once more. */
export const redoPayload = ({
  response,
  modalName,
  student_mt_result_id,
  mock_test_id,
  mockTestName,
}: ScoreDetailsParams): RedoPayload => ({
  ...timesOf(modalName),
  question_id: response.questionInfo?.question_id,
  category: sections[modalName.activeIndex].category,
  sub_category: response.sub_category,
  question_type: modalName.type,
  student_mt_result_id,
  mock_test_id,
  mockTestName,
  mock_id: response.id,
  // Dictations have it beside what the examiner says.
  language_pref: response.speech_transcript?.language_pref ?? response.language_pref,
});
