import { type Ref, useImperativeHandle, useState } from 'react';
import { type FilterOption, optionsOf } from '#/services/options';
import { verticalScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import type { PreferencePickerHandle } from '#/UIComponents/Form/PreferenceSheet';
import { SelectSheet } from '#/UIComponents/Form/SelectSheet';
import type { Id } from '../../model';

type ChoicePickerProps = {
  ref?: Ref<PreferencePickerHandle>;
  /** The key to begin with; later ones change nothing. */
  defaultSelected?: Id;
  onSelect: (key: Id) => void;
  onClose?: () => void;
};

export function SalarySettingPicker(props: ChoicePickerProps) {
  const salary = useAppSelector(state => state.systemState.systemConfigs.config?.salary);
  return <ChoicePicker {...props} title="Chọn mức lương mong muốn" options={optionsOf(salary)} />;
}

export function ExperienceSettingPicker(props: ChoicePickerProps) {
  const exp = useAppSelector(state => state.systemState.systemConfigs.config?.exp);
  return <ChoicePicker {...props} title="Thời gian làm việc ngành nghề đã chọn" options={optionsOf(exp)} />;
}

/** One choice, which the user confirms. It stays from one opening to the next. */
function ChoicePicker({
  ref,
  title,
  options,
  defaultSelected,
  onSelect,
  onClose,
}: ChoicePickerProps & { title: string; options: FilterOption[] }) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState(defaultSelected);
  const close = () => {
    if (!open) return;
    onClose?.();
    setOpen(false);
  };
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), close }));
  const confirm = () => {
    if (chosen === undefined) return;
    onSelect(chosen);
    close();
  };
  return (
    <SelectSheet
      open={open}
      onClose={close}
      title={title}
      height={verticalScale(532)}
      options={() => options}
      nameOf={({ name }) => name}
      isChosen={({ id }) => String(id) === String(chosen)}
      role="radio"
      onPick={({ id }) => setChosen(id)}
      footer={<Button title="Xác nhận" disabled={chosen === undefined} onPress={confirm} />}
    />
  );
}
