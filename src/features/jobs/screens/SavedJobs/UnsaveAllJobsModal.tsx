import { Question } from '#/UIComponents/Question';

type UnsaveAllJobsModalProps = { open: boolean; onClose: () => void; onConfirm: () => void };

export function UnsaveAllJobsModal({ open, onClose, onConfirm }: UnsaveAllJobsModalProps) {
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <Question
      open={open}
      onClose={onClose}
      title="Bỏ theo dõi tất cả việc làm"
      text="Bạn có chắc chắn muốn bỏ lưu tất cả việc làm?"
      textAlign="left"
      action="Bỏ lưu"
      onAction={confirm}
      isDangerous
    />
  );
}
