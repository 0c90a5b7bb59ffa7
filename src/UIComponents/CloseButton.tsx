import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { SvgIcon } from './Icon';
import { Touchable } from './Touchable';

/** The round cross of sheets and dialogs. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} aria-label="Đóng" hitSlop={8} style={styles.button}>
      <SvgIcon name="close" size={20} color={ColorEnum.gray700} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorEnum.neutral10 },
});
