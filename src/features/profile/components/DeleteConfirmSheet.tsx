import { type Ref, useImperativeHandle, useState } from 'react';
import { Question } from '#/UIComponents/Question';

type DeleteConfirmOptions = { onConfirm?: () => void };
export type DeleteConfirmHandle = { show: (options: DeleteConfirmOptions) => void; hide: () => void };

/** Asks before an item of the profile is deleted. */
export function DeleteConfirmSheet({ title, text, ref }: { title: string; text: string; ref?: Ref<DeleteConfirmHandle> }) {
  const [{ open, onConfirm }, setState] = useState<DeleteConfirmOptions & { open: boolean }>({ open: false });
  const hide = () => setState(({ onConfirm }) => ({ open: false, onConfirm }));
  useImperativeHandle(ref, () => ({ show: ({ onConfirm }) => setState({ open: true, onConfirm }), hide }));
  const confirm = () => {
    // What has been confirmed once is on its way out.
    if (!open || !onConfirm) return;
    onConfirm();
    hide();
  };
  return <Question open={open} onClose={hide} title={title} text={text} action="Xóa" onAction={confirm} isDangerous />;
}
