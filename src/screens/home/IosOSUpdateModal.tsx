/*
 * Shows a picture, two texts and a single button in a dialog. It keeps no state: the parent
 * decides when it is visible and has to hide it when the press is reported.
 */
import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { AppModal } from '@/components/AppModal';
import { DialogButton } from '@/components/dialogs/DialogButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogMessage } from '@/components/dialogs/DialogMessage';
import { useText } from '@/localisation';

/**
 * `onPressOkButton` is the only way out offered here, since `AppModal` gets no `onRequestClose`.
 */
type Props = { isVisible: boolean; onPressOkButton(): void };

/** Warns of two versions of iOS in which the app does not run well. */
export function IosOSUpdateModal({ isVisible, onPressOkButton }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppModal visible={isVisible}>
      <DialogCard>
        <DialogMessage
          picture={Images.information}
          title={t('VEXA_737')}
          text={t('VEXA_738')}
          buttons={
            <DialogButton
              label={t('VEXA_373')}
              onPress={onPressOkButton}
              color={colors.skyShade01DM2}
              labelColor={colors.white}
            />
          }
        />
      </DialogCard>
    </AppModal>
  );
}
