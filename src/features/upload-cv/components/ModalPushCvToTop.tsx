import { QuestionName } from '#/UIComponents/Question';
import { ActionDialog } from './ActionDialog';

type ModalPushCvToTopProps = { open: boolean; onClose: () => void; title: string; onConfirm: () => void };

export const ModalPushCvToTop = ({ open, onClose, title, onConfirm }: ModalPushCvToTopProps) => (
  <ActionDialog
    open={open}
    onClose={onClose}
    title="Đẩy Top"
    text={
      <>
        Bạn chắc chắn muốn đưa CV <QuestionName>{title}</QuestionName> lên đầu danh sách tìm kiếm của nhà tuyển dụng không?
      </>
    }
    action="Đẩy Top"
    onAction={onConfirm}
  />
);
