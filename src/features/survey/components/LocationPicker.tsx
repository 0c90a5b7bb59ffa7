import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { type CityEntry, citiesOf } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { type PreferencePickerHandle, PreferenceSheet, useChoice } from '#/UIComponents/Form/PreferenceSheet';

type LocationPickerProps = {
  ref?: Ref<PreferencePickerHandle>;
  /** Ids of the entries to begin with */
  defaultSelected?: (number | string)[];
  onSelect: (areas: CityEntry[]) => void;
  /** Called after every close, with a choice or without. */
  onClose?: () => void;
};

/** Provinces and districts. The choice stays from one opening to the next. */
export function LocationPicker({ ref, defaultSelected = [], onSelect, onClose }: LocationPickerProps) {
  const cities = citiesOf(useAppSelector(state => state.systemState.systemConfigs));
  const [open, setOpen] = useState(false);
  const wanted = defaultSelected.map(String);
  const [chosen, setChosen] = useChoice(cities.filter(({ id }) => wanted.includes(String(id))));

  const close = () => {
    if (!open) return;
    setOpen(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), close }));

  const options = (keyword: string) => {
    const typed = utilities.changeAlias(keyword);
    if (!typed) return cities;
    const fitting = cities.filter(({ name }) => utilities.changeAlias(name).includes(typed));
    return utilities.sortByKeyword(fitting, 'name', keyword);
  };
  return (
    <PreferenceSheet
      open={open}
      onClose={close}
      onConfirm={() => {
        onSelect(chosen);
        close();
      }}
      title="Chọn khu vực"
      placeholder="Địa điểm làm việc"
      limit={3}
      limitText="Chọn tối đa 3 khu vực"
      chosen={chosen}
      onChange={setChosen}
      options={options}
      empty={<AppText style={styles.none}>Không tìm thấy khu vực phù hợp</AppText>}
    />
  );
}

const styles = StyleSheet.create({
  none: { paddingVertical: 24, textAlign: 'center', fontSize: 14, fontWeight: '400', color: ColorEnum.gray500 },
});
