import { ActionDialog, DialogButtons, DialogName, DialogText } from './ActionDialog';

type ModalConfirmDeleteProps = {
  open: boolean;
  onClose: () => void;
  title: string;
  question: string;
  /** The name of what is about to go */
  name: string;
  /** Closes it as well. */
  onConfirm: () => void;
};

export const ModalConfirmDelete = ({ open, onClose, title, question, name, onConfirm }: ModalConfirmDeleteProps) => (
  <ActionDialog open={open} onClose={onClose} title={title}>
    <DialogText>
      {question} <DialogName>{name}</DialogName>
    </DialogText>
    <DialogButtons action="Xóa" isDangerous onPress={onConfirm} onCancel={onClose} />
  </ActionDialog>
);
