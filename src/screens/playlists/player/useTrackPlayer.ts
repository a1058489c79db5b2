import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';

import type { SpeakerAudio } from '@/api/records/question';
import { Emitter, emitEvents, useAppEvent } from '@/common/events';
import { showToast } from '@/common/toast';
import { useCovered } from '@/common/useCovered';
import { text } from '@/localisation';
import { network } from '@/platform/network';
import { playlist } from '@/platform/playlist';
import { store } from '@/store';
import { AudioSections } from '@/store/audioSections';
import { rememberSpeaker } from '@/store/speakerActions';

import { loadQuestion, loadReading } from './loadQuestion';
import { problems } from './sequence';
import { TrackRun, type View } from './TrackRun';

const { updateAudioSectionState } = AudioSections.actions;

const newRun = () =>
  new TrackRun({
    openPlayer: playlist.open,
    state: () => store.getState().AudioSections,
    update: (patch) => store.dispatch(updateAudioSectionState(patch)),
    load: loadQuestion,
    tell: (problem) => showToast(text(problems[problem])),
  });

/** Plays the playlist for as long as its screen is open and in view, also on a locked phone. */
export function useTrackPlayer(): TrackRun {
  const [run] = useState(newRun);
  useEffect(() => {
    run.start();
    return () => {
      run.close();
      tellLastQuestion();
    };
  }, [run]);
  useCovered(() => run.hush());
  useEffect(() => network.onChange((online) => online && run.goOnline()), [run]);
  useAppEvent(emitEvents.playbackEvent, (button) => run.press(button));
  return run;
}

/** The list continues there. */
function tellLastQuestion() {
  const { question_id, hash_id, hash_tags } =
    store.getState().AudioSections.activeSelectedQuestionDetails;
  if (question_id === undefined) return;
  store.dispatch(updateAudioSectionState({ activeSelectedQuestionDetails: {}, playedCount: 1 }));
  const questionInfo = { question_id, hash_id, hash_tags };
  Emitter.emit(emitEvents.saveMp3LastPracticeQuestion, {
    last_question: question_id,
    questionInfo,
  });
}

export const Run = createContext<TrackRun | undefined>(undefined);

/** The run of the player around this component. */
export function useRun(): TrackRun {
  const run = use(Run);
  if (!run) throw new Error('The player is missing');
  return run;
}

/** Select the smallest piece that a component shows: the position changes several times a second. */
export function useView<T extends string | number | boolean | undefined>(
  select: (view: View) => T,
): T {
  const run = useRun();
  return useSyncExternalStore(run.subscribe, () => select(run.view));
}

/** Lets the student choose who reads the question. */
export function useSpeaker() {
  const run = useRun();
  return function choose(reading: SpeakerAudio) {
    const question = store.getState().AudioSections.activeSelectedQuestionDetails;
    if (question.question_id === undefined) return;
    void run.changeVoice(async (isLate) => {
      const heard = await loadReading(question, reading);
      if (typeof heard !== 'string' && !isLate())
        void rememberSpeaker(question.question_id, reading);
      return heard;
    });
  };
}
