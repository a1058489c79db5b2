import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { AppModal } from '@/components/AppModal';
import { DialogButton } from '@/components/dialogs/DialogButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogMessage } from '@/components/dialogs/DialogMessage';
import { useText } from '@/localisation';

/** The time of a task or of a part has run out: only OK leads on. Shown while it is mounted. */
export function TimesUpModal({ onPress }: { onPress(): unknown }) {
  const t = useText();
  const { colors } = useTheme();
  useEffect(() => Keyboard.dismiss(), []); // it would take what is typed on, and hide the button on small phones
  return (
    <AppModal visible>
      <DialogCard>
        <DialogMessage
          picture={Images.mockInfo}
          title={t('VEXA_434')}
          buttons={
            <DialogButton
              label={t('VEXA_373')}
              onPress={onPress}
              color={colors.skyShade01DM2}
              labelColor={colors.darkBlue}
            />
          }
        />
      </DialogCard>
    </AppModal>
  );
}
