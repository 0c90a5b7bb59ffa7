import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { emptyImages } from '#/UIComponents/emptyImages';

type EmptyCVSectionCardProps = {
  title: string;
  content: string;
  actionText: string;
  onActionPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands in for the CVs of a kind that the user has none of. */
export const EmptyCVSectionCard = ({ title, content, actionText, onActionPress, style }: EmptyCVSectionCardProps) => (
  <View style={[styles.card, style]}>
    <Image source={emptyImages.cv2} style={styles.picture} />
    <Texts title={title} content={content} />
    <Button title={actionText} icon="add" size="medium" kind="text" onPress={onActionPress} style={styles.light} />
  </View>
);

type CreateFirstCardProps = { title: string; content: string; actionText: string; onPressActionButton: () => void };

/** Invites to create the first document of all. */
export const CreateFirstCard = ({ title, content, actionText, onPressActionButton }: CreateFirstCardProps) => (
  <View style={styles.card}>
    <Image source={emptyImages.cv4} style={styles.picture} />
    <Texts title={title} content={content} />
    <Button title={actionText} size="medium" onPress={onPressActionButton} style={styles.filled} />
  </View>
);

const Texts = ({ title, content }: { title: string; content: string }) => (
  <View style={styles.texts}>
    <AppText style={styles.title}>{title}</AppText>
    <AppText style={styles.content}>{content}</AppText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    padding: 20,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  picture: { width: 64, height: 64 },
  texts: { gap: 4 },
  title: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '600' },
  content: { textAlign: 'center', fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  light: { backgroundColor: ColorEnum.accentPrimary20 },
  filled: { minWidth: 180 },
});
