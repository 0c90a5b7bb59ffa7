import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import type { JobRecord } from '../model';

type BookmarkProps = { job: JobRecord; onPress: () => void; size?: number; hitSlop?: number; style?: StyleProp<ViewStyle> };

/** In the corner of a job's card. */
export const Bookmark = ({ job, onPress, size = 24, hitSlop, style = styles.corner }: BookmarkProps) => (
  <Touchable aria-label={`${job.is_saved ? 'Bỏ lưu' : 'Lưu'} việc làm: ${job.title}`} hitSlop={hitSlop} onPress={onPress} style={style}>
    <SvgIcon
      name={job.is_saved ? 'bookmarkFull' : 'bookmarkOutline'}
      size={size}
      color={job.is_saved ? ColorEnum.main : ColorEnum.gray300}
    />
  </Touchable>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 12, right: 12 } });
