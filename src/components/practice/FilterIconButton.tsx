import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { useAppDispatch } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';

import { IconButton } from '../IconButton';
import { isWriting, useSectionColor, useTaskType } from '../taskType';

/** Leads from the question to its list. */
export function FilterIconButton() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const task = useTaskType();
  const color = useSectionColor();

  function openList() {
    navigation.replace(Screen.QuestionListScreen);
    if (isWriting(task)) return;
    dispatch(
      ActiveQuestion.actions.updateActiveQuestionState({
        isBottomTimer: true,
        isAudioPlayed: false,
      }),
    );
  }

  return (
    <IconButton
      image={Images.filter}
      label="Questions"
      color={color}
      size={22}
      onPress={openList}
    />
  );
}
