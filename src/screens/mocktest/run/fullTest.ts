import type { MockTestData } from '@/api/records/mocktest';
import { Const } from '@/common/constants';
import { getMinuteToSeconds } from '@/common/utility/time';

import { lacksLists, savedPlace, type Tasks, toTasks } from './testTasks';

/** The part of a full test that the student takes now. */
export type Part = {
  /** The server calls it by these two. */
  current_part: 'part-1' | 'part-2' | 'part-3';
  current_section: 'speaking' | 'reading' | 'listening';
  tasks: Tasks;
  /** Where the student begins or goes on; nowhere when there is nothing to do. */
  place?: number;
  /** Nothing can be shown, though the test should have something here. */
  lacksQuestions: boolean;
  /** Seconds. */
  budget: number;
  timeUsed: number;
};

const rows = {
  ...Const.mockTestSpeaking,
  ...Const.mockTestWriting,
  ...Const.mockTestReading,
  ...Const.mockTestListening,
};

const partsOf = ({ studentMockTestResult: attempt, mockTestInfo: info }: MockTestData) =>
  [
    {
      current_part: 'part-1',
      current_section: 'speaking',
      isComplete: attempt.is_part_1_complete,
      sequences: [info.sequence_part_1, info.sequence_part_2],
      budget: info.mock_test_timing.bulk,
      question: attempt.part_1_save_question,
      time: attempt.part_1_save_time,
    },
    {
      current_part: 'part-2',
      current_section: 'reading',
      isComplete: attempt.is_part_2_complete,
      sequences: [info.sequence_part_3],
      budget: info.mock_test_timing.readingTime,
      question: attempt.part_2_save_question,
      time: attempt.part_2_save_time,
    },
    {
      current_part: 'part-3',
      current_section: 'listening',
      isComplete: attempt.is_part_3_complete,
      sequences: [info.sequence_part_4],
      budget: info.mock_test_timing.bulk,
      question: attempt.part_3_save_question,
      time: attempt.part_3_save_time,
    },
  ] as const;

/** None when all three are complete. */
export function currentPart(data: MockTestData): Part | undefined {
  const part = partsOf(data).find(({ isComplete }) => !isComplete);
  if (!part) return undefined;
  const { current_part, current_section, sequences, budget = 0, question, time = '' } = part;
  const tasks = toTasks(data.mockTestInfo, sequences, rows);
  const place = savedPlace(tasks, question);
  return {
    current_part,
    current_section,
    tasks,
    place,
    lacksQuestions: place === undefined && lacksLists(data.mockTestInfo, sequences),
    budget,
    timeUsed: getMinuteToSeconds(time),
  };
}
