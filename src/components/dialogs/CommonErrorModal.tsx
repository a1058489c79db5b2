import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';

type Props = {
  visible?: boolean;
  title?: string;
  desc?: string;
  btnText?: string;
  onPressBtn?: () => void;
};

/** Says what went wrong; only its button leads on. */
export const CommonErrorModal = ({ visible, title, desc, btnText, onPressBtn }: Props) => (
  <AppModal visible={visible}>
    <DialogCard>
      <DialogMessage
        title={title}
        text={desc}
        buttons={<AppButton label={btnText} onPress={onPressBtn} containerStyle={wide} />}
      />
    </DialogCard>
  </AppModal>
);

const wide = { flex: 1 };
