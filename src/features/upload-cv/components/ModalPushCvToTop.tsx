import { ActionDialog, DialogButtons, DialogName, DialogText } from './ActionDialog';

type ModalPushCvToTopProps = { open: boolean; onClose: () => void; title: string; onConfirm: () => void };

export const ModalPushCvToTop = ({ open, onClose, title, onConfirm }: ModalPushCvToTopProps) => (
  <ActionDialog open={open} onClose={onClose} title="Đẩy Top">
    <DialogText>
      Bạn chắc chắn muốn đưa CV <DialogName>{title}</DialogName> lên đầu danh sách tìm kiếm của nhà tuyển dụng không?
    </DialogText>
    <DialogButtons action="Đẩy Top" onPress={onConfirm} onCancel={onClose} />
  </ActionDialog>
);
