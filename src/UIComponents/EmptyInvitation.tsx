import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from './AppText';
import { Button } from './Button';
import { emptyImages } from './emptyImages';

/** What an empty list of the user's own shows: why it is empty, and a way to fill it. */
export const EmptyInvitation = ({ title, text, action, onPress, pictureSize = 130, style }: EmptyInvitationProps) => (
  <View style={[styles.column, style]}>
    <View style={styles.circle}>
      <Image source={emptyImages.empty3} style={{ width: pictureSize, height: pictureSize }} resizeMode="contain" />
    </View>
    <AppText style={styles.title}>{title}</AppText>
    <AppText style={styles.text}>{text}</AppText>
    <Button title={action} size="medium" onPress={onPress} />
  </View>
);
type EmptyInvitationProps = {
  title: string;
  text: string;
  /** Label of the button */
  action: string;
  onPress: () => void;
  pictureSize?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 40, paddingHorizontal: 16 },
  circle: {
    width: 168,
    height: 168,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 84,
    backgroundColor: ColorEnum.neutral10,
  },
  title: { marginTop: 24, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 8, marginBottom: 24, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
