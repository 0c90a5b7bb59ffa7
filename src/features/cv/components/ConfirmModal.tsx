import { ColorEnum } from '#/services/colors';
import { Question } from '#/UIComponents/Question';

/** Asks before something is lost. The owner hides it. */
export const ConfirmModal = ({
  visible,
  title,
  message,
  cancelText,
  okText,
  onClose,
  onOk,
  cancelButtonColor = ColorEnum.neutral10,
  cancelButtonTextColor = ColorEnum.gray700,
  okButtonColor = ColorEnum.red10,
  okButtonTextColor = ColorEnum.red50,
}: ConfirmModalProps) => (
  <Question
    open={visible}
    onClose={onClose}
    title={title}
    text={message}
    textAlign="left"
    cancel={cancelText}
    cancelColors={{ fill: cancelButtonColor, ink: cancelButtonTextColor }}
    action={okText}
    actionColors={{ fill: okButtonColor, ink: okButtonTextColor }}
    onAction={onOk}
  />
);
type ConfirmModalProps = {
  visible: boolean;
  title: string;
  message: string;
  cancelText: string;
  okText: string;
  onClose: () => void;
  onOk: () => void;
  cancelButtonColor?: string;
  cancelButtonTextColor?: string;
  okButtonColor?: string;
  okButtonTextColor?: string;
};
