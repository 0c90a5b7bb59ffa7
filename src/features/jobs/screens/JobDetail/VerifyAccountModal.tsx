import { Actions } from '#/services/navigation';
import { Question } from '#/UIComponents/Question';
import { useCloseThen } from '#/UIComponents/useCloseThen';

/** Only accounts with a verified e-mail may apply. */
export function VerifyAccountModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const closeThen = useCloseThen(onClose);
  return (
    <Question
      open={open}
      onClose={onClose}
      title="Xác thực tài khoản"
      text="Bạn vui lòng xác thực tài khoản để sử dụng tính năng ứng tuyển."
      textAlign="left"
      cancel="Để sau"
      action="Xác thực ngay"
      onAction={() => closeThen(500, Actions.VerifyEmail)}
    />
  );
}
