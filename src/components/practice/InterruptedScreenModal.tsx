import { useIsFocused } from '@react-navigation/native';

import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { DialogCard } from '../dialogs/DialogCard';
import { DialogMessage } from '../dialogs/DialogMessage';
import { useSectionColor } from '../taskType';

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
  const backgroundColor = useSectionColor();
  return (
    <AppModal visible={useIsFocused() && visible}>
      <DialogCard>
        <DialogMessage
          text={t('VEXA_580')}
          buttons={
            <AppButton
              label={t('VEXA_409')}
              onPress={onPress}
              containerStyle={{ backgroundColor }}
            />
          }
        />
      </DialogCard>
    </AppModal>
  );
}
