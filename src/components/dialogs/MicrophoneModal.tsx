import { StyleSheet } from 'react-native';

import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';

/** Advises a headset before the student speaks. Shown while it is mounted. */
export function MicrophoneModal({ onRequestClose = () => {} }: { onRequestClose?: () => void }) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppModal visible onRequestClose={onRequestClose}>
      <DialogCard>
        <DialogMessage
          picture={Images.headSetIcon}
          title={t('VEXA_531')}
          text={t('VEXA_532')}
          buttons={
            <AppButton
              label={t('VEXA_373')}
              onPress={onRequestClose}
              containerStyle={[styles.button, { backgroundColor: colors.skyShade01DM2 }]}
              labelStyle={{ color: colors.white }}
            />
          }
        />
      </DialogCard>
    </AppModal>
  );
}

const styles = StyleSheet.create({ button: { minWidth: '40%' } });
