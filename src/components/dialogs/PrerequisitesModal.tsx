import { Images } from '@/common/images';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';

type Props = {
  requisitesModal?: boolean;
  onRequestClose?: () => void;
  onPressInstall?: () => void;
};

/** Android hears students through another app, which is missing here. */
export function PrerequisitesModal({ requisitesModal, onRequestClose, onPressInstall }: Props) {
  const t = useText();
  return (
    <AppModal visible={requisitesModal} onRequestClose={onRequestClose}>
      <DialogCard>
        <DialogMessage
          titleFirst
          title={t('VEXA_275')}
          picture={Images.google}
          text={`${t('VEXA_276')}\n${t('VEXA_277')}`}
          buttons={
            <AppButton label={t('VEXA_278')} onPress={onPressInstall} containerStyle={third} />
          }
        />
      </DialogCard>
    </AppModal>
  );
}

/** Of the card, whose edges are left free. */
const third = { minWidth: '40%' } as const;
