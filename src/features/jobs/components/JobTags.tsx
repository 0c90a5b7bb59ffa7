import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type TagProps = {
  title?: string;
  /** What screen readers say in place of the title. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What a job asks for, in a word or two. */
export const JobInfoTag = ({ title, label, containerStyle, textStyle }: TagProps) => (
  <View style={[styles.tag, containerStyle]}>
    <AppText aria-label={label} style={[styles.text, StyleSheet.flatten(textStyle)]} numberOfLines={1}>
      {title}
    </AppText>
  </View>
);

/** What a job pays. */
export const JobSalaryTag = ({ title, containerStyle, textStyle }: TagProps) => (
  <View style={[styles.tag, styles.salary, containerStyle]}>
    {title === 'Thoả thuận' && <VectorIcon kind="solid" name="circle-dollar" size={16} color={ColorEnum.main} />}
    <AppText style={[styles.text, StyleSheet.flatten(textStyle)]} numberOfLines={1}>
      {title}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  tag: { maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, backgroundColor: ColorEnum.gray10 },
  salary: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: ColorEnum.gray600 },
});
