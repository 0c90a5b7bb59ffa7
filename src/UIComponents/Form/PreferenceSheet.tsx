import { type ReactElement, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { verticalScale } from '#/services/scaling';
import { utilities } from '#/services/utilities';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CloseButton } from '../CloseButton';
import { Sheet } from '../Sheet';
import { OptionRow } from './OptionRow';
import { SearchBox } from './SearchBox';
import { Tag } from './Tag';

export type PreferencePickerHandle = { show: () => void; close: () => void };

/** With the id 0 the name alone tells what it is. */
type Choice = { id: number | string; name: string };
const keyOf = ({ id, name }: Choice) => String(id || name);
const keysOf = (choices: Choice[]) => choices.map(keyOf).join('\n');

/** The working choice of a picker. Another preset replaces it, the same one in a new list does not. */
export function useChoice<Item extends Choice>(preset: Item[]) {
  const [held, setHeld] = useState({ preset, chosen: preset });
  if (keysOf(held.preset) !== keysOf(preset)) setHeld({ preset, chosen: preset });
  return [held.chosen, (chosen: Item[]) => setHeld({ preset, chosen })] as const;
}

type PreferenceSheetProps<Item extends Choice> = ListProps<Item> & {
  open: boolean;
  onClose: () => void;
  onHidden?: () => void;
  onConfirm: () => void;
  title: string;
  /** The next opening goes on with the same search, and the keyboard waits for a press. */
  keepsSearch?: boolean;
};

/** Several choices of a searchable list, up to a limit. */
export function PreferenceSheet<Item extends Choice>({
  open,
  onClose,
  onHidden,
  onConfirm,
  title,
  keepsSearch,
  ...list
}: PreferenceSheetProps<Item>) {
  const [kept, setKept] = useState('');
  return (
    <Sheet
      open={open}
      onClose={onClose}
      onHidden={onHidden}
      label={title}
      height={verticalScale(712)}
      scroll={false}
      contentStyle={styles.content}
      header={
        <View style={styles.head}>
          <View style={styles.titles}>
            <AppText style={styles.title} role="heading">
              {title}
            </AppText>
            <AppText style={styles.limit}>{list.limitText}</AppText>
          </View>
          <CloseButton onPress={onClose} />
        </View>
      }
      footer={<Button title="Xác nhận" disabled={!list.chosen.length} onPress={onConfirm} />}
    >
      <ChoiceList {...list} startKeyword={keepsSearch ? kept : undefined} onSearch={keepsSearch ? setKept : list.onSearch} />
    </Sheet>
  );
}

type ListProps<Item extends Choice> = {
  placeholder: string;
  limit: number;
  limitText: string;
  chosen: Item[];
  onChange: (chosen: Item[]) => void;
  /** The rows for what was typed */
  options: (keyword: string) => Item[];
  onSearch?: (keyword: string) => void;
  /** Stands in place of a list without rows. */
  empty: ReactElement;
};

/** Lives as long as the sheet is open, so that an opening starts with an empty search unless it is given one. */
function ChoiceList<Item extends Choice>({
  placeholder,
  limit,
  limitText,
  chosen,
  onChange,
  options,
  onSearch,
  startKeyword,
  empty,
}: ListProps<Item> & { startKeyword?: string }) {
  const [keyword, setKeyword] = useState(startKeyword ?? '');
  const search = (text: string) => {
    const tidy = text.trim().replace(/\s+/g, ' ');
    setKeyword(tidy);
    onSearch?.(tidy);
  };
  const isChosen = (item: Item) => chosen.some(other => keyOf(other) === keyOf(item));
  const remove = (item: Item) => onChange(chosen.filter(other => keyOf(other) !== keyOf(item)));
  const toggle = (item: Item) => {
    Keyboard.dismiss();
    if (isChosen(item)) remove(item);
    else if (chosen.length < limit) onChange([...chosen, item]);
    else utilities.showMessage(limitText);
  };
  return (
    <>
      <SearchBox placeholder={placeholder} autoFocus={startKeyword === undefined} startText={startKeyword} onSearch={search} />
      {chosen.length > 0 && (
        <View style={styles.tags}>
          {chosen.map(item => (
            <Tag key={keyOf(item)} text={item.name} onRemove={() => remove(item)} />
          ))}
        </View>
      )}
      <FlatList
        data={options(keyword)}
        keyExtractor={keyOf}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={empty}
        renderItem={({ item }) => <OptionRow name={item.name} isChosen={isChosen(item)} role="checkbox" onPress={() => toggle(item)} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  titles: { flex: 1, gap: 2 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  limit: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  content: { paddingBottom: 0 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  list: { flexGrow: 1, paddingVertical: 8 },
});
