import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';

type AccountSectionTitleProps = { title: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

export const AccountSectionTitle = ({ title, style, textStyle }: AccountSectionTitleProps) => (
  <View style={[styles.row, style]}>
    <AppText role="heading" style={[styles.title, StyleSheet.flatten(textStyle)]}>
      {title}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: moderateScale(16), paddingVertical: verticalScale(10) },
  title: { fontSize: moderateScale(14), lineHeight: moderateScale(20), fontWeight: '600' },
});
