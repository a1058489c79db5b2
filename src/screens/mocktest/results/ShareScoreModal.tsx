import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { AppModal } from '@/components/AppModal';
import { CancelButton, DialogButton } from '@/components/dialogs/DialogButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogMessage } from '@/components/dialogs/DialogMessage';
import { useText } from '@/localisation';

type Props = { isVisible: boolean; onCloseModal(): void; onPressYes(): unknown };

/** Says who will see the report, before there is a link to it. */
export function ShareScoreModal({ isVisible, onCloseModal, onPressYes }: Props) {
  const t = useText();
  const { colors } = useTheme();
  function share() {
    onCloseModal();
    void onPressYes();
  }
  return (
    <AppModal visible={isVisible} onRequestClose={onCloseModal}>
      <DialogCard>
        <DialogMessage
          picture={Images.mockInfo}
          title={t('VEXA_271')}
          text={t('VEXA_745')}
          buttons={
            <>
              <DialogButton
                label={t('VEXA_364')}
                onPress={share}
                color={colors.skyShade01DM2}
                labelColor={colors.darkBlue}
              />
              <CancelButton onPress={onCloseModal} />
            </>
          }
        />
      </DialogCard>
    </AppModal>
  );
}
