import { type Ref, useImperativeHandle, useRef } from 'react';
import { experienceName, optionsOf } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import type { PreferencePickerHandle } from '#/UIComponents/Form/PreferenceSheet';
import { WheelPickerModal, type WheelPickerModalHandle } from '#/UIComponents/Form/WheelPickerModal';

type ExperiencePickerProps = {
  ref?: Ref<PreferencePickerHandle>;
  /** A label of the experience table */
  defaultSelected?: string;
  /** Gets a key of the table; 0 when there is none for what was chosen. */
  onSelect: (exp: string | number) => void;
};

export function ExperiencePicker({ ref, defaultSelected = 'Chưa có kinh nghiệm', onSelect }: ExperiencePickerProps) {
  const options = optionsOf(useAppSelector(state => state.systemState.systemConfigs.config?.exp));
  const wheel = useRef<WheelPickerModalHandle>(null);
  useImperativeHandle(ref, () => ({ show: () => wheel.current?.show(), close: () => wheel.current?.hide() }));
  return (
    <WheelPickerModal
      ref={wheel}
      title="Chọn số năm đi làm"
      data={options.map(({ name }) => experienceName(name))}
      defaultSelected={[experienceName(defaultSelected)]}
      onSelectItem={([chosen]) => onSelect(options.find(({ name }) => experienceName(name) === chosen)?.id ?? 0)}
    />
  );
}
