import { useState } from 'react';
import { Keyboard, type KeyboardTypeOptions, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, screenHeight, screenWidth } from '#/services/configs';
import { showMessage } from '#/services/utilities/feedback';
import { changeAlias } from '#/services/utilities/text';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';
import { SelectSheet } from './SelectSheet';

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
  const [show, setShow] = useState(false);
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
      <SelectSheet
        open={show}
        onClose={() => setShow(false)}
        title={popupTitle || title}
        // A list that can be searched keeps its height while it gets shorter.
        height={isLong ? mostHeight : undefined}
        style={styles.sheet}
        placeholder={isLong ? 'Tìm kiếm' : undefined}
        keyboardType={keyboardType}
        keepsSearch
        options={keyword => matching(options, keyword)}
        nameOf={({ name }) => String(name)}
        isChosen={({ name }) => name === title}
        onPick={option => {
          onSelectItem?.(option);
          setShow(false);
        }}
      />
    </>
  );
}

function matching<Option extends { name: unknown }>(options: readonly Option[], keyword: string) {
  const wanted = changeAlias(keyword);
  return options.filter(({ name }) => changeAlias(String(name)).includes(wanted));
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
});
