import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, statusBarHeight } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { SvgIcon } from '#/UIComponents/Icon';
import { Bone } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';

const widths = ['50%', '60%', '40%'] as const;

export const ConversationSkeleton = () => (
  <View style={styles.screen} aria-busy>
    <View style={styles.header}>
      <Touchable onPress={() => Actions.pop()} hitSlop={configs.iconHitSlop} aria-label="Quay lại">
        <SvgIcon name="arrowLeft" size={24} color={ColorEnum.gray700} />
      </Touchable>
      <Bone width={50} height={50} />
      <View style={styles.lines}>
        <Bone width="70%" height={14} />
        <Bone width="30%" height={10} />
        <Bone width="50%" height={10} />
      </View>
    </View>
    <View style={styles.theirs}>
      <Bone width={50} height={50} />
      <View style={styles.bubbles}>
        {widths.map(width => (
          <Bone key={width} width={width} height={36} radius={16} />
        ))}
      </View>
    </View>
    <View style={[styles.bubbles, styles.mine]}>
      {widths.map(width => (
        <Bone key={width} width={width} height={36} radius={16} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: statusBarHeight + 8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  lines: { flex: 1, gap: 6 },
  theirs: { flexDirection: 'row', gap: 8, padding: 16 },
  bubbles: { flex: 1, gap: 2 },
  mine: { flex: 0, alignItems: 'flex-end', paddingHorizontal: 16 },
});
