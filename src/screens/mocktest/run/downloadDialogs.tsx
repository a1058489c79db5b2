import { ActivityIndicator } from 'react-native';

import { useTheme } from '@/common/theme';
import { PHONE_FULL } from '@/common/utility/files';
import { AppModal } from '@/components/AppModal';
import { CancelButton, DialogButton } from '@/components/dialogs/DialogButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogMessage } from '@/components/dialogs/DialogMessage';
import { useText } from '@/localisation';
import { files } from '@/platform/files';

type LoadingProps = { percentage: number; onPressCancel(): void };

/** The recordings of a test are on their way. Shown while it is mounted, like the next. */
export function LoadingModal({ percentage, onPressCancel }: LoadingProps) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppModal visible>
      <DialogCard>
        <DialogMessage
          title={`${t('VEXA_476')}...`}
          text={`${t('VEXA_477')}...(${percentage}%)`}
          buttons={<CancelButton onPress={onPressCancel} />}
        >
          <ActivityIndicator size="large" color={colors.skyShade01DM2} />
        </DialogMessage>
      </DialogCard>
    </AppModal>
  );
}

type RetryProps = { onPressRetry(): unknown; onPressCancel(): void };

/** A recording did not come. */
export function ReTryDownloadModal({ onPressRetry, onPressCancel }: RetryProps) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppModal visible>
      <DialogCard>
        <DialogMessage
          title={files.isPhoneFull() ? PHONE_FULL : t('VEXA_518')}
          buttons={
            <>
              <CancelButton onPress={onPressCancel} />
              <DialogButton
                label={t('VEXA_519')}
                onPress={onPressRetry}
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
