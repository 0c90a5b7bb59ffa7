import { type Ref, useImperativeHandle, useState } from 'react';
import { PickerSheet } from './PickerSheet';
import { Wheel } from './Wheel';

export type WheelPickerModalHandle = { show: () => void; hide: () => void };
export type WheelPickerModalProps = {
  ref?: Ref<WheelPickerModalHandle>;
  data: readonly string[];
  /** A list with the text to show first. It may lack in `data`: it stays the selection until the wheel is turned. */
  defaultSelected?: readonly string[];
  title?: string;
  confirmButtonText?: string;
  onSelectItem?: (selection: string[]) => void;
};

/** A sheet with one wheel of texts. It keeps its position while closed. */
export function WheelPickerModal({
  ref,
  data,
  defaultSelected,
  title = '',
  confirmButtonText = 'Xong',
  onSelectItem,
}: WheelPickerModalProps) {
  const preset = defaultSelected?.[0] ?? '';
  const [open, setOpen] = useState(false);
  const [held, setHeld] = useState({ preset, text: preset });
  if (held.preset !== preset) setHeld({ preset, text: preset });
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide: () => setOpen(false) }));
  return (
    <PickerSheet
      open={open}
      title={title}
      confirmText={confirmButtonText}
      duration={0}
      onCancel={() => setOpen(false)}
      onConfirm={() => {
        onSelectItem?.([held.text]);
        setOpen(false);
      }}
    >
      <Wheel
        items={data}
        index={Math.max(data.indexOf(held.text), 0)}
        label={title}
        onChange={index => setHeld({ preset, text: data[index] })}
      />
    </PickerSheet>
  );
}
