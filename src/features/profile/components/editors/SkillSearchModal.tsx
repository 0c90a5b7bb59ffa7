import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import { TickMark } from '#/UIComponents/Form/ChoiceRow';
import { profileSearchActions } from '../../state/profileSearchState';
import { type Entry, isSame, PickerPage } from './PickerPage';
import { useOpenings } from './useOpenings';

export type SkillOption = Entry;
type SkillSearchOptions = {
  title?: string;
  selectedItems?: SkillOption[];
  /** Gets the whole selection, the latest pick first. */
  onSelect: (selection: SkillOption[]) => void;
  /** Refuses a selection by answering false. */
  validate?: (selection: SkillOption[]) => boolean;
};
export type SkillSearchHandle = { show: (options: SkillSearchOptions) => void; close: () => void };

/** Picks skills of the server's catalogue and others in the user's own words. What was not confirmed is forgotten. */
export function SkillSearchModal({ ref }: { ref?: Ref<SkillSearchHandle> }) {
  const dispatch = useAppDispatch();
  const skills = useAppSelector(state => state.profileSearchState.skills);
  const { open, times, options, show, close } = useOpenings<SkillSearchOptions>();
  const [selection, setSelection] = useState<SkillOption[]>([]);
  useImperativeHandle(ref, () => ({
    show: given => {
      setSelection(given.selectedItems ?? []);
      show(given);
    },
    close,
  }));

  const isChosen = (skill: SkillOption) => selection.some(other => isSame(skill, other));
  const toggle = (skill: SkillOption) => {
    const next = isChosen(skill) ? selection.filter(other => !isSame(skill, other)) : [skill, ...selection];
    if (options?.validate?.(next) ?? true) setSelection(next);
  };
  const confirm = () => {
    options?.onSelect(selection);
    close();
  };
  return (
    <PickerPage
      open={open}
      times={times}
      title={options?.title ?? 'Chọn kỹ năng'}
      onClose={close}
      placeholder="Kỹ năng"
      hint="Vui lòng nhập Kỹ năng bạn muốn với tối thiểu 2 ký tự"
      minimum={2}
      focusesAtOnce
      onSearch={keyword => keyword.length >= 2 && dispatch(profileSearchActions.searchSkill({ keyword }))}
      find={() => skills}
      mark={skill => <TickMark active={isChosen(skill)} />}
      onPress={toggle}
      footer={
        <View style={{ paddingHorizontal: 16, paddingVertical: 12 }}>
          <Button title="Xác nhận" onPress={confirm} />
        </View>
      }
    />
  );
}
