import { type ReactNode, useState } from 'react';
import { FlatList, Image, Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Cover } from '#/UIComponents/Cover';
import { SearchBox } from '#/UIComponents/Form/SearchBox';
import { Touchable } from '#/UIComponents/Touchable';
import { ProfileLogoImage } from './ProfileLogoImage';

/** A suggestion of the server, or the user's own words: these have no id. */
export type Entry = { id?: number; name: string; logo?: string; logo_url?: string; image?: string };

/** An id tells entries apart; without one the name does. */
export const isSame = (one: Entry, other: Entry) =>
  typeof one.id === 'number' || typeof other.id === 'number' ? one.id === other.id : one.name === other.name;

/** A page over the form that finds entries as the user types. */
export function PickerPage({ open, times, title, onClose, footer, ...search }: PickerPageProps) {
  return (
    <Cover open={open} onClose={onClose} from="bottom" label={title}>
      <PageHead title={title} onClose={onClose} />
      <EntrySearch key={times} {...search} />
      {footer}
    </Cover>
  );
}
type PickerPageProps = SearchProps & {
  open: boolean;
  /** Counts the openings: each starts with an empty search. */
  times: number;
  title: string;
  onClose: () => void;
  footer?: ReactNode;
};

export const PageHead = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.head}>
    <View style={styles.side} />
    <AppText role="heading" level={1} numberOfLines={1} style={styles.title}>
      {title}
    </AppText>
    <CloseButton onPress={onClose} />
  </View>
);

type SearchProps = {
  placeholder: string;
  /** In place of the list while the keyword is shorter than `minimum`. */
  hint?: string;
  minimum?: number;
  focusesAtOnce?: boolean;
  onSearch?: (keyword: string) => void;
  /** What the keyword finds */
  find: (keyword: string) => Entry[];
  /** With false only what is found can be chosen, not the user's own words. */
  takesOwnWords?: boolean;
  /** Rows that are built at a time; all of them without it */
  pageSize?: number;
  logoOf?: (entry: Entry) => string | undefined;
  mark: (entry: Entry) => ReactNode;
  onPress: (entry: Entry) => void;
};

function EntrySearch({
  placeholder,
  hint,
  minimum = 0,
  focusesAtOnce,
  onSearch,
  find,
  takesOwnWords = true,
  pageSize,
  ...row
}: SearchProps) {
  const [keyword, setKeyword] = useState('');
  const [pages, setPages] = useState(1);
  const search = (typed: string) => {
    const text = typed.trim().replace(/\s+/g, ' ');
    if (text === keyword) return;
    setKeyword(text);
    onSearch?.(text);
  };
  const found = find(keyword);
  const isOffered = takesOwnWords && keyword !== '' && found[0]?.name.toLowerCase() !== keyword.toLowerCase();
  const shown = pageSize ? found.slice(0, pages * pageSize) : found;
  return (
    <View style={styles.content}>
      <SearchBox placeholder={placeholder} autoFocus={focusesAtOnce} onSearch={search} />
      {keyword.length < minimum ? (
        <View style={styles.invitation} onStartShouldSetResponder={dismissKeyboard}>
          <Image source={images.mimzo_lookup} style={styles.mascot} resizeMode="contain" />
          <AppText style={styles.hint}>{hint}</AppText>
        </View>
      ) : (
        <FlatList
          data={isOffered ? [{ name: keyword }, ...shown] : shown}
          keyExtractor={({ id, name }, index) => String(id ?? `${index} ${name}`)}
          initialNumToRender={16}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.list}
          onEndReachedThreshold={0.1}
          onEndReached={() => {
            if (shown.length < found.length) setPages(pages + 1);
          }}
          renderItem={({ item }) => <Row entry={item} {...row} />}
        />
      )}
    </View>
  );
}

const dismissKeyboard = () => {
  Keyboard.dismiss();
  return false;
};

function Row({ entry, logoOf, mark, onPress }: Pick<SearchProps, 'logoOf' | 'mark' | 'onPress'> & { entry: Entry }) {
  const press = () => {
    Keyboard.dismiss();
    onPress(entry);
  };
  return (
    <Touchable hitSlop={0} onPress={press} style={styles.row}>
      {logoOf && (
        <ProfileLogoImage
          source={{ uri: logoOf(entry) }}
          placeHolderSource={images.profile.default_left_icon}
          width={28}
          height={28}
          style={styles.logo}
        />
      )}
      <AppText numberOfLines={2} style={styles.name}>
        {entry.name}
      </AppText>
      {mark(entry)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  side: { width: 32 },
  title: { flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  content: { flex: 1, paddingHorizontal: 16, paddingTop: 16 },
  invitation: { flex: 1, alignItems: 'center', gap: 12, paddingTop: 40 },
  mascot: { width: 160, height: 160 },
  hint: { maxWidth: 280, textAlign: 'center', fontSize: 14, lineHeight: 22, color: ColorEnum.gray500 },
  list: { paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  logo: { borderRadius: 4 },
  name: { flex: 1, fontSize: 14, lineHeight: 22, color: ColorEnum.neutral50 },
});
