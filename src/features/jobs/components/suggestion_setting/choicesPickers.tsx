import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import type { Option } from '#/services/systemModel';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { type PreferencePickerHandle, PreferenceSheet, useChoice } from '#/UIComponents/Form/PreferenceSheet';
import type { Id } from '../../model';

type ChoicesPickerProps = {
  ref?: Ref<PreferencePickerHandle>;
  /** Ids of the records to begin with; other ones replace the choice. */
  defaultSelected?: Id[];
  onSelect: (records: Option[]) => void;
  onClose?: () => void;
};

export function SkillSettingPicker(props: ChoicesPickerProps) {
  const skills = useAppSelector(state => state.systemState.systemConfigs.skills);
  return <ChoicesPicker {...props} title="Chọn kỹ năng" limit={5} limitText="Chọn tối đa 5 kỹ năng" records={skills} />;
}

export function CategorySettingPicker(props: ChoicesPickerProps) {
  const categories = useAppSelector(state => state.systemState.systemConfigs.categories);
  return <ChoicesPicker {...props} title="Chọn ngành nghề" limit={6} limitText="Chọn tối đa 6 ngành nghề" records={categories} />;
}

type Kind = { title: string; limit: number; limitText: string; records?: Option[] };

/** Choice and search stay from one opening to the next. */
function ChoicesPicker({ ref, defaultSelected = [], onSelect, onClose, records = [], ...kind }: ChoicesPickerProps & Kind) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useChoice(records.filter(({ id }) => defaultSelected.includes(id)));
  const close = () => {
    if (!open) return;
    onClose?.();
    setOpen(false);
  };
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), close }));

  const options = (keyword: string) => {
    const typed = utilities.changeAlias(keyword);
    return typed ? records.filter(({ name }) => utilities.changeAlias(name).includes(typed)) : records;
  };
  return (
    <PreferenceSheet
      {...kind}
      open={open}
      onClose={close}
      onConfirm={() => {
        onSelect(chosen);
        close();
      }}
      keepsSearch
      placeholder="Tìm kiếm..."
      chosen={chosen}
      onChange={setChosen}
      options={options}
      empty={<AppText style={styles.none}>Không tìm thấy lựa chọn phù hợp</AppText>}
    />
  );
}

const styles = StyleSheet.create({
  none: { paddingVertical: 24, textAlign: 'center', fontSize: 14, fontWeight: '400', color: ColorEnum.gray500 },
});
