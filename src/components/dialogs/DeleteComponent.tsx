import { useState } from 'react';

import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppBottomSheet } from '../AppBottomSheet';
import { CheckBox } from '../CheckBox';
import { CancelButton, DialogButton } from './DialogButton';
import { DialogMessage } from './DialogMessage';

type Props = {
  title?: string;
  desc?: string;
  visible?: boolean;
  /** Offers the deletion; without it the student can only leave. */
  isDelete?: boolean;
  /** Asks for a tick before anything can be deleted. */
  isConformCheck?: boolean;
  onClose?: () => void;
  onDelete?: () => void;
};

export function DeleteComponent({
  title,
  desc,
  visible = true,
  isDelete = true,
  isConformCheck = false,
  onClose,
  onDelete,
}: Props) {
  const t = useText();
  const { colors } = useTheme();
  const [understood, setUnderstood] = useState(false);
  const locked = isConformCheck && !understood;
  return (
    <AppBottomSheet visible={visible} disableClose onClose={onClose}>
      <DialogMessage
        picture={Images.deleteScore}
        title={title}
        text={desc}
        buttons={
          <>
            <CancelButton onPress={onClose} />
            {isDelete && (
              <DialogButton
                label={t('VEXA_292')}
                onPress={onDelete}
                disable={locked}
                color={locked ? colors.grayShade67DM2 : colors.redShade2}
                labelColor={locked ? colors.grayShade63 : colors.white}
              />
            )}
          </>
        }
      >
        {isConformCheck && (
          <CheckBox
            label={t('VEXA_288')}
            checked={understood}
            onChange={setUnderstood}
            color={understood ? colors.skyShade01DM2 : colors.themeGrayDM1}
            labelColor={colors.skyShade01DM2}
          />
        )}
      </DialogMessage>
    </AppBottomSheet>
  );
}
