import type { AnswerFields } from '@/api/answer';
import { runtime } from '@/common/runtime';
import { setTimeoutMethod } from '@/common/utility/device';

import type { Course } from './Course';

/** Some of the last words come late. */
const LAST_WORDS = 300;

/** What was said, with its recording where the phone has made one. */
export async function spokenFields(
  course: Course,
  { type = 'application/audio', ending = 'wav' } = {},
): Promise<AnswerFields> {
  await setTimeoutMethod(LAST_WORDS);
  const { text, recording } = await course.result();
  const name = `${runtime.userData?.student_id}on${Date.now()}`;
  return {
    given: text,
    audio_duration: course.secondsSpoken,
    audio_document: recording ? { uri: recording, type, name: `${name}.${ending}` } : '',
    audio_name: recording ? name : '',
  };
}
