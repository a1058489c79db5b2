import { APPConfig } from '@/common/appConfig';
import { openLink } from '@/common/links';
import { useTheme } from '@/common/theme';
import { AppModal } from '@/components/AppModal';
import { DialogButton } from '@/components/dialogs/DialogButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogMessage } from '@/components/dialogs/DialogMessage';
import { PermissionModal } from '@/components/dialogs/PermissionModal';
import { PrerequisitesModal } from '@/components/dialogs/PrerequisitesModal';
import { useText } from '@/localisation';

import type { StartFlow } from './useStartTest';

/** What a list of tests may have to say before one starts. */
export const StartDialogs = ({ dialog, close, goOn }: StartFlow) => (
  <>
    <PrerequisitesModal
      requisitesModal={dialog === 'prerequisites'}
      onRequestClose={close}
      onPressInstall={() => void openLink(APPConfig.speechAppStore)}
    />
    {dialog === 'unfinished' && <MockTestResumeModal onPressYes={goOn} onRequestClose={close} />}
    {dialog === 'permission' && <PermissionModal onRequestClose={close} />}
  </>
);

type Props = { onPressYes(): unknown; onRequestClose(): void };

/** A new test ends the unfinished ones. */
function MockTestResumeModal({ onPressYes, onRequestClose }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppModal visible onRequestClose={onRequestClose}>
      <DialogCard>
        <DialogMessage
          title={t('VEXA_511')}
          buttons={
            <>
              <DialogButton
                outlined
                label={t('VEXA_365')}
                onPress={onRequestClose}
                color={colors.themeGrayDM1}
                labelColor={colors.blackShade20DM1}
              />
              <DialogButton
                label={t('VEXA_364')}
                onPress={onPressYes}
                color={colors.skyShade01DM2}
                labelColor={colors.darkBlue}
              />
            </>
          }
        />
      </DialogCard>
    </AppModal>
  );
}
