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
  /** The back key and a tap beside the dialog; without it only the button leads on. */
  onRequestClose?: () => void;
};

/** Says what went wrong. */
export const CommonErrorModal = ({
  visible,
  title,
  desc,
  btnText,
  onPressBtn,
  onRequestClose,
}: Props) => (
  <AppModal visible={visible} onRequestClose={onRequestClose}>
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
