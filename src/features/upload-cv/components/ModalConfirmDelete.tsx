import { QuestionName } from '#/UIComponents/Question';
import { ActionDialog } from './ActionDialog';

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

export const ModalConfirmDelete = ({ question, name, onConfirm, ...dialog }: ModalConfirmDeleteProps) => (
  <ActionDialog
    {...dialog}
    text={
      <>
        {question} <QuestionName>{name}</QuestionName>
      </>
    }
    action="Xóa"
    onAction={onConfirm}
    isDangerous
  />
);
