import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { type PreferencePickerHandle, PreferenceSheet, useChoice } from '#/UIComponents/Form/PreferenceSheet';
import type { PositionRecord } from '../model';
import { surveyActions } from '../state/surveyState';

type PositionPickerProps = {
  ref?: Ref<PreferencePickerHandle>;
  defaultSelected?: PositionRecord[];
  /** Positions in the user's own words */
  defaultFreeItems?: string[];
  onSelect: (positions: PositionRecord[], freeItems: string[]) => void;
  /** Called after every close, with a choice or without. */
  onCloseModal?: () => void;
  /** It has left the screen. */
  onHidden?: () => void;
};

/** Positions of the server's catalogue and others that the user types. What was not confirmed is forgotten. */
export function PositionPicker({
  ref,
  defaultSelected = [],
  defaultFreeItems = [],
  onSelect,
  onCloseModal,
  onHidden,
}: PositionPickerProps) {
  const dispatch = useAppDispatch();
  const found = useAppSelector(state => state.surveyState.listPositions);
  const [open, setOpen] = useState(false);
  const preset = [...defaultSelected, ...defaultFreeItems.map(freeItem)];
  const [chosen, setChosen] = useChoice(preset);
  const known = chosen.filter(({ id }) => id !== 0);
  const free = chosen.filter(({ id }) => id === 0);

  const close = () => {
    if (!open) return;
    setOpen(false);
    setChosen(preset);
    onCloseModal?.();
  };
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), close }));
  const confirm = () => {
    onSelect(
      known,
      free.map(({ name }) => name),
    );
    close();
  };

  const search = (keyword: string) =>
    dispatch(isLongEnough(keyword) ? surveyActions.searchPositions({ keyword }) : surveyActions.resetListPosition());
  const options = (keyword: string) => {
    if (!isLongEnough(keyword)) return known.length ? found : [];
    const isTyped = ({ name }: PositionRecord) => name.toLowerCase() === keyword.toLowerCase();
    if (found.length && isTyped(found[0])) return found;
    const typed = known.find(isTyped) ?? freeItem(keyword);
    return [typed, ...found.filter(({ id }) => id !== typed.id)];
  };
  return (
    <PreferenceSheet
      open={open}
      onClose={close}
      onHidden={onHidden}
      onConfirm={confirm}
      title="Chọn vị trí công việc bạn quan tâm"
      placeholder="Vị trí công việc"
      limit={5}
      limitText="Chọn tối đa 5 vị trí"
      chosen={[...known, ...free]}
      onChange={setChosen}
      options={options}
      onSearch={search}
      empty={<Invitation />}
    />
  );
}

const freeItem = (name: string): PositionRecord => ({ id: 0, name });
const isLongEnough = (keyword: string) => keyword.length >= 2;

const Invitation = () => (
  <View style={styles.invitation}>
    <Image source={images.mimzo_lookup} style={styles.mascot} resizeMode="contain" />
    <AppText style={styles.text}>Vui lòng nhập Vị trí bạn muốn với tối thiểu 2 ký tự</AppText>
  </View>
);

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  mascot: { width: 140, height: 140 },
  text: { maxWidth: 260, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
