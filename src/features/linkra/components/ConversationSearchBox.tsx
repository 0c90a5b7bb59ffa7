import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Input } from '#/UIComponents/Form/Input';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

type Props = TextInputProps & { value: string; onDeleteKeyword: () => void; searchBoxStyle?: StyleProp<ViewStyle> };

export const ConversationSearchBox = ({ value, onDeleteKeyword, searchBoxStyle, ...field }: Props) => (
  <View style={[styles.box, searchBoxStyle]}>
    <SvgIcon name="search" size={20} color={ColorEnum.gray500} />
    <Input value={value} returnKeyType="search" {...field} style={styles.field} />
    {value.trim() !== '' && (
      <Touchable onPress={onDeleteKeyword} aria-label="Xóa từ khóa">
        <SvgIcon name="circleClose" size={20} color={ColorEnum.gray400} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: ColorEnum.gray10,
  },
  field: { flex: 1, height: 40, paddingVertical: 0 },
});
