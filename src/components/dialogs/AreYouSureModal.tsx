import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppModal } from '../AppModal';
import { DialogButton } from './DialogButton';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';

type Props = {
  isVisible?: boolean;
  /** What Yes will do. */
  text?: string;
  onPressYes?: () => void;
  onPressCancel?: () => void;
};

export function AreYouSureModal({ isVisible = false, text, onPressYes, onPressCancel }: Props) {
  const t = useText();
  const { colors, dark } = useTheme();
  return (
    <AppModal
      visible={isVisible}
      onRequestClose={onPressCancel}
      animationCloseType="fadeInDown"
      avoidKeyboard
    >
      <DialogCard>
        <DialogMessage
          picture={Images.questIcon}
          title={t('VEXA_410')}
          text={text}
          buttons={
            <>
              <DialogButton
                label={t('VEXA_364')}
                onPress={onPressYes}
                color={colors.skyShade01DM2}
                labelColor={colors.darkBlue}
              />
              <DialogButton
                outlined
                label={t('VEXA_48')}
                onPress={onPressCancel}
                color={colors.themeRed}
                labelColor={dark ? colors.themePink : colors.themeRed}
              />
            </>
          }
        />
      </DialogCard>
    </AppModal>
  );
}
