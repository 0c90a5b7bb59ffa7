import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';

/** A chosen value that can be taken away again. */
export function Tag({ text, onRemove }: { text: string; onRemove?: () => void }) {
  return (
    <View style={styles.tag}>
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
      <Touchable onPress={onRemove} aria-label={`Xóa ${text}`} hitSlop={12} style={styles.remove}>
        <VectorIcon kind="regular" name="xmark" size={12} color={ColorEnum.neutral50} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    maxWidth: '100%',
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 100,
    backgroundColor: ColorEnum.neutral10,
  },
  text: { flexShrink: 1, maxWidth: screenWidth - 80, fontSize: 14, fontWeight: '600', letterSpacing: 0.175, color: ColorEnum.neutral50 },
  remove: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: ColorEnum.neutral20,
  },
});
