import { useIsFocused } from '@react-navigation/native';

import { sectionColorKeys } from '@/common/palette';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { DialogCard } from '../dialogs/DialogCard';
import { DialogMessage } from '../dialogs/DialogMessage';
import { useTaskType } from './taskType';

/**
 * After a question was left for another app there is one way on: to do it again. When a notification has led
 * the student elsewhere, that can wait.
 */
export function InterruptedScreenModal({
  visible,
  onPress,
}: {
  visible: boolean;
  onPress(): void;
}) {
  const t = useText();
  const { colors } = useTheme();
  const { activeIndex } = useTaskType();
  return (
    <AppModal visible={useIsFocused() && visible}>
      <DialogCard>
        <DialogMessage
          text={t('VEXA_580')}
          buttons={
            <AppButton
              label={t('VEXA_409')}
              onPress={onPress}
              containerStyle={{ backgroundColor: colors[sectionColorKeys[activeIndex]] }}
            />
          }
        />
      </DialogCard>
    </AppModal>
  );
}
