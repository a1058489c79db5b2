import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppBottomSheet } from '../AppBottomSheet';
import { CancelButton, DialogButton } from './DialogButton';
import { DialogMessage } from './DialogMessage';

type Props = { onClose?: () => void; onDelete?: () => void };

/** Asks before signing out. Shown while it is mounted. */
export function LogoutModal({ onClose, onDelete }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppBottomSheet visible disableClose onClose={onClose}>
      <DialogMessage
        picture={Images.signOut}
        title={t('VEXA_295')}
        buttons={
          <>
            <CancelButton onPress={onClose} />
            <DialogButton
              label={t('VEXA_296')}
              onPress={onDelete}
              color={colors.themePinkDM1}
              labelColor={colors.white}
            />
          </>
        }
      />
    </AppBottomSheet>
  );
}
