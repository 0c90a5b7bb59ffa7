import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type SurveyHeaderProps = {
  /** How far the user has come */
  rightText?: string;
  /** In place of going back */
  onPressBackIcon?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const SurveyHeader = ({ rightText, onPressBackIcon = () => Actions.pop(), style }: SurveyHeaderProps) => (
  <View style={[styles.bar, style]}>
    <Touchable onPress={onPressBackIcon} aria-label="Quay lại">
      <VectorIcon kind="light" name="arrow-left" size={24} color={ColorEnum.gray700} />
    </Touchable>
    <AppText style={styles.title} numberOfLines={1} role="heading" level={1}>
      Khảo sát
    </AppText>
    <AppText style={styles.progress}>{rightText}</AppText>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  progress: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
