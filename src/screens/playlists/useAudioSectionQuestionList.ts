import { useIsFocused } from '@react-navigation/native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { emitEvents, useAppEvent } from '@/common/events';
import { useAppNavigation } from '@/common/navigation';
import { sectionColor } from '@/common/palette';
import { anything } from '@/common/read';
import { Screen } from '@/common/screen';
import { useTheme } from '@/common/theme';
import { useQuestionList } from '@/components/questionList/useQuestionList';
import { useSavedList } from '@/components/questionList/useSavedList';
import { useAppDispatch, useAppSelector } from '@/store';
import { AudioSections } from '@/store/audioSections';

const { updateAudioSectionState } = AudioSections.actions;

/** The questions of the chosen playlist, and the ways from their list into the player. */
export function useAudioSectionQuestionList() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const theme = useTheme();
  const state = useAppSelector((store) => store.AudioSections);
  const section = state.selectedSection;
  const { type } = section;

  const list = useQuestionList({
    state,
    update: (patch) => dispatch(updateAudioSectionState(patch)),
    type,
    isMp3: true,
  });

  function open(activeSelectedQuestionId: number) {
    if (!navigation.isFocused()) return;
    dispatch(updateAudioSectionState({ activeSelectedQuestionId }));
    navigation.push(Screen.TrackPlayer);
  }
  const { saved, ...place } = useSavedList({ list, type, open, isInView: useIsFocused() });
  useAppEvent(emitEvents.saveMp3LastPracticeQuestion, place.move);

  /** From here the playlist can be continued another day. */
  function play(question_id: number) {
    if (!navigation.isFocused()) return;
    void ask(
      EndPoints.saveFilter,
      { question_type: type, isMp3: true, filters: state.filtersInView },
      { read: anything },
    );
    open(question_id);
  }

  return {
    list,
    section,
    color: sectionColor(theme, section.activeIndex ?? 0),
    place: { ...place, saved: saved?.filters && saved },
    play,
  };
}
