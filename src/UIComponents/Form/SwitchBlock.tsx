import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { VectorIcon, type VectorIconName } from '../VectorIcon';
import { Switch } from './Switch';

export type SwitchBlockProps = {
  icon: VectorIconName<'regular'>;
  title: string;
  value?: boolean;
  /** For a press beside the switch */
  onPress?: () => void;
  /** For a press on the switch, whose owner then changes `value` */
  onAsyncPress?: () => void;
};

/** A row of settings with a switch. */
export function SwitchBlock({ icon, title, value, onPress, onAsyncPress }: SwitchBlockProps) {
  return (
    <View style={styles.block}>
      <Touchable
        role="none"
        accessible={false}
        tabIndex={-1}
        hitSlop={0}
        activeOpacity={onPress ? 0.7 : 1}
        onPress={onPress}
        style={styles.row}
      >
        <View style={styles.icon}>
          <VectorIcon kind="regular" name={icon} size={20} color={ColorEnum.gray700} />
        </View>
        <AppText style={styles.title}>{title}</AppText>
        <Switch value={value} onPress={onAsyncPress} label={title} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: 12, backgroundColor: ColorEnum.bgLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 12, paddingVertical: 8 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 14, lineHeight: 22, color: ColorEnum.gray700 },
});
