import { ColorEnum } from '#/services/colors';
import { Sheet } from '#/UIComponents/Sheet';
import { ModalMenuItem } from './ModalMenuItem';

type ModalAddCVProps = { open: boolean; onClose: () => void; onCreateNewCV: () => void; onUploadCV: () => void };

export const ModalAddCV = ({ open, onClose, onCreateNewCV, onUploadCV }: ModalAddCVProps) => (
  <Sheet open={open} onClose={onClose} title="Thêm mới CV" contentStyle={{ gap: 12, backgroundColor: ColorEnum.neutral10 }}>
    <ModalMenuItem text="Tạo CV online" leftIcon="plus" onPress={onCreateNewCV} />
    <ModalMenuItem text="Tải CV lên" leftIcon="upload" onPress={onUploadCV} />
  </Sheet>
);
