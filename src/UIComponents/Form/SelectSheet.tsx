import { useState } from 'react';
import { FlatList, Keyboard, type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Sheet, type SheetProps } from '../Sheet';
import { OptionRow } from './OptionRow';
import { SearchBox } from './SearchBox';

type ListProps<Item> = {
  /** The rows for what was typed; for an empty text all of them. */
  options: (keyword: string) => readonly Item[];
  nameOf: (item: Item) => string;
  isChosen: (item: Item) => boolean;
  onPick: (item: Item) => void;
  /** For lists whose choice waits for a button. */
  role?: 'radio';
  /** Invites to search. Without it there is no search. */
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
};
type SelectSheetProps<Item> = Pick<SheetProps, 'open' | 'onClose' | 'onHidden' | 'title' | 'height' | 'footer' | 'style'> &
  ListProps<Item> & {
    /** The next opening goes on with the same search. */
    keepsSearch?: boolean;
  };

/** A list to choose one entry from. Its owner closes it. */
export function SelectSheet<Item>({ open, onClose, onHidden, title, height, footer, style, keepsSearch, ...list }: SelectSheetProps<Item>) {
  const [kept, setKept] = useState('');
  const sheet = { open, onClose, onHidden, title, height, footer, style };
  return (
    <Sheet {...sheet} scroll={false} contentStyle={styles.content}>
      <OptionList {...list} startText={keepsSearch ? kept : ''} onSearch={setKept} hasFooter={Boolean(footer)} />
    </Sheet>
  );
}

/** Lives as long as the sheet is open. */
function OptionList<Item>({
  options,
  nameOf,
  isChosen,
  onPick,
  role,
  placeholder,
  keyboardType,
  startText,
  onSearch,
  hasFooter,
}: OptionListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  const [keyword, setKeyword] = useState(startText);
  const search = (text: string) => {
    setKeyword(text);
    onSearch(text);
  };
  const pick = (item: Item) => {
    Keyboard.dismiss();
    onPick(item);
  };
  return (
    <>
      {placeholder && <SearchBox placeholder={placeholder} startText={startText} keyboardType={keyboardType} onSearch={search} />}
      <FlatList
        data={options(keyword)}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: placeholder ? 8 : 0, paddingBottom: hasFooter ? 0 : 16 + bottom }}
        renderItem={({ item }) => <OptionRow name={nameOf(item)} isChosen={isChosen(item)} role={role} onPress={() => pick(item)} />}
        ListEmptyComponent={keyword ? <AppText style={styles.none}>Không tìm thấy lựa chọn phù hợp</AppText> : null}
      />
    </>
  );
}
type OptionListProps<Item> = ListProps<Item> & { startText: string; onSearch: (keyword: string) => void; hasFooter: boolean };

const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
  none: { paddingVertical: 24, textAlign: 'center', color: ColorEnum.gray500 },
});
