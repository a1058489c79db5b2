import { useState } from 'react';

import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppBottomSheet } from '../AppBottomSheet';
import { CheckBox } from '../CheckBox';
import { CancelButton, DialogButton } from './DialogButton';
import { DialogMessage } from './DialogMessage';

type Props = {
  visible?: boolean;
  onClose?: () => void;
  onReset?: (withMockTests: boolean) => void;
};

/** Asks before the student's practice history is deleted. */
export function ResetComponent({ visible = false, onClose, onReset }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const [withMockTests, setWithMockTests] = useState(false);
  return (
    <AppBottomSheet visible={visible} disableClose onClose={onClose}>
      <DialogMessage
        picture={Images.reset}
        title={t('VEXA_271')}
        text={`${t('VEXA_272')}\n${t('VEXA_273')}`}
        buttons={
          <>
            <CancelButton onPress={onClose} />
            <DialogButton
              label={t('VEXA_274')}
              onPress={() => onReset?.(withMockTests)}
              color={colors.redShade2}
              labelColor={colors.white}
            />
          </>
        }
      >
        <CheckBox
          label={t('VEXA_634')}
          checked={withMockTests}
          onChange={setWithMockTests}
          color={colors.themeGrayDM1}
        />
      </DialogMessage>
    </AppBottomSheet>
  );
}
