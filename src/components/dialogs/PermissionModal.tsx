import { Permission } from '@/common/permission';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { permissions } from '@/platform/permissions';

import { AppModal } from '../AppModal';
import { DialogButton } from './DialogButton';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';

const ALLOW_SPEECH =
  "Please allow speech recognition in the app's settings: your spoken answers are scored by their text.";

/** Recording was refused: leads to the phone's settings. Shown while it is mounted. */
export function PermissionModal({ onRequestClose = () => {} }: { onRequestClose?: () => void }) {
  const t = useText();
  const { colors } = useTheme();
  function allow() {
    void permissions.openSettings();
    onRequestClose();
  }
  return (
    <AppModal visible onRequestClose={onRequestClose}>
      <DialogCard>
        <DialogMessage
          text={Permission.isOnlySpeechRefused ? ALLOW_SPEECH : t('VEXA_297')}
          buttons={
            <>
              <DialogButton
                outlined
                label={t('VEXA_298')}
                onPress={onRequestClose}
                color={colors.themeGrayDM1}
                labelColor={colors.blackShade20DM1}
              />
              <DialogButton
                label={t('VEXA_299')}
                onPress={allow}
                color={colors.skyShade01DM2}
                labelColor={colors.white}
              />
            </>
          }
        />
      </DialogCard>
    </AppModal>
  );
}
