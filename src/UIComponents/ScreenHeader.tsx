import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from './AppText';
import { Touchable } from './Touchable';
import { VectorIcon } from './VectorIcon';

/** Back arrow and a title of one line beside it, without a rule below. */
export function ScreenHeader({ title, onLeftButtonPress, style, titleStyle }: ScreenHeaderProps) {
  return (
    <View style={[styles.bar, style]}>
      <Touchable onPress={onLeftButtonPress ?? (() => Actions.pop())} aria-label="Quay lại">
        <VectorIcon kind="light" name="arrow-left" size={24} color={ColorEnum.gray700} />
      </Touchable>
      <AppText style={[styles.title, StyleSheet.flatten(titleStyle)]} numberOfLines={1} role="heading" level={1}>
        {title}
      </AppText>
    </View>
  );
}
type ScreenHeaderProps = {
  title?: string;
  /** In place of going back. */
  onLeftButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: verticalScale(56),
    paddingHorizontal: 16,
    backgroundColor: ColorEnum.white,
  },
  title: { flex: 1, fontSize: moderateScale(16), fontWeight: '600', color: ColorEnum.gray700 },
});
