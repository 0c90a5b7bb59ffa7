import { useState } from 'react';
import { FlatList, Keyboard, type KeyboardTypeOptions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs, screenHeight, screenWidth } from '#/services/configs';
import { showMessage } from '#/services/utilities/feedback';
import { changeAlias } from '#/services/utilities/text';
import { AppText } from '../AppText';
import { Sheet } from '../Sheet';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

export type SelectBoxProps<Option extends { name: unknown }> = {
  /** What the field shows: the chosen name or an invitation to choose */
  title?: string;
  popupTitle?: string;
  data?: readonly Option[] | null;
  disabled?: boolean;
  /** Of the search field */
  keyboardType?: KeyboardTypeOptions;
  style?: StyleProp<ViewStyle>;
  onSelectItem?: (option: Option) => void;
};

/** A field that opens a sheet of options. A long list can be searched, with or without accents. */
export function SelectBox<Option extends { name: unknown }>({
  title = '',
  popupTitle,
  data,
  disabled = false,
  keyboardType,
  style,
  onSelectItem,
}: SelectBoxProps<Option>) {
  const { bottom } = useSafeAreaInsets();
  const [show, setShow] = useState(false);
  // Lives here, not in the sheet: a sheet that opens again shows the same search.
  const [keyword, setKeyword] = useState('');
  const options = data ?? [];
  const open = () => {
    Keyboard.dismiss();
    if (options.length > 0) setShow(true);
    else showMessage('Danh mục lựa chọn trống', 'warn');
  };
  const isLong = options.length >= 15;
  return (
    <>
      <Touchable
        disabled={disabled}
        onPress={open}
        aria-label={[popupTitle, title].filter(Boolean).join(', ')}
        hitSlop={0}
        style={[styles.field, disabled && { backgroundColor: configs.colors.flat.clouds }, style]}
      >
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <VectorIcon kind="solid" name="caret-down" size={14} color={ColorEnum.gray500} />
      </Touchable>
      <Sheet
        open={show}
        onClose={() => setShow(false)}
        title={popupTitle || title}
        scroll={false}
        // A list that can be searched keeps its height while it gets shorter.
        height={isLong ? mostHeight : undefined}
        style={styles.sheet}
        contentStyle={styles.content}
      >
        {isLong && <Search keyword={keyword} onChange={setKeyword} keyboardType={keyboardType} />}
        <FlatList
          data={matching(options, keyword)}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={{ paddingBottom: 16 + bottom }}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Row
              name={String(item.name)}
              chosen={item.name === title}
              onPress={() => {
                onSelectItem?.(item);
                setShow(false);
              }}
            />
          )}
          ListEmptyComponent={<AppText style={styles.none}>Không tìm thấy lựa chọn phù hợp</AppText>}
        />
      </Sheet>
    </>
  );
}

function matching<Option extends { name: unknown }>(options: readonly Option[], keyword: string) {
  const wanted = changeAlias(keyword);
  return options.filter(({ name }) => changeAlias(String(name)).includes(wanted));
}

function Search({ keyword, onChange, keyboardType = 'default' }: SearchProps) {
  return (
    <View style={[fieldStyles.box, fieldStyles.row, styles.search]}>
      <VectorIcon kind="regular" name="magnifying-glass" size={16} color={ColorEnum.neutral40} />
      <Input
        placeholder="Tìm kiếm"
        keyboardType={keyboardType}
        autoCorrect={false}
        value={keyword}
        onChangeText={onChange}
        style={fieldStyles.inputInRow}
      />
    </View>
  );
}
type SearchProps = { keyword: string; onChange: (keyword: string) => void; keyboardType?: KeyboardTypeOptions };

function Row({ name, chosen, onPress }: { name: string; chosen: boolean; onPress: () => void }) {
  return (
    <Touchable hitSlop={0} aria-selected={chosen} onPress={onPress} style={styles.option}>
      <AppText style={[styles.name, chosen && styles.chosen]}>{name}</AppText>
    </Touchable>
  );
}

const mostHeight = 0.65 * screenHeight;
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    minHeight: 45,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: '#cacaca',
  },
  title: { flex: 1, fontSize: 14, color: '#444' },
  sheet: { minHeight: Math.min(screenWidth, mostHeight), maxHeight: mostHeight },
  content: { paddingBottom: 0 },
  search: { marginBottom: 8 },
  option: { minHeight: 48, justifyContent: 'center', paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: '#eaeaea' },
  name: { fontSize: 16, color: '#333' },
  chosen: { fontWeight: '600', color: configs.mainColor },
  none: { paddingVertical: 24, textAlign: 'center', color: configs.colors.flat.asbestos },
});
