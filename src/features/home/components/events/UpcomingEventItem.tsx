import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Bone } from '#/UIComponents/Skeleton';
import type { AppEvent } from '../../model';
import { EventActions } from './EventActions';

/** An event in a row, below the one that is being watched. */
export const UpcomingEventItem = ({ event }: { event: AppEvent }) => (
  <View style={styles.item}>
    <View style={styles.row}>
      <FallbackImage source={{ uri: event.image }} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={styles.time} numberOfLines={1}>
          {event.time_start}
        </AppText>
        <AppText style={styles.title} numberOfLines={2}>
          {event.title}
        </AppText>
        {Boolean(event.venue) && (
          <AppText style={styles.detail} numberOfLines={1}>
            {event.venue}
          </AppText>
        )}
        <AppText style={styles.detail}>{[event.type, event.live_stream].filter(Boolean).join(' • ')}</AppText>
      </View>
    </View>
    <EventActions event={event} />
  </View>
);

export const UpcomingEventSkeleton = () => (
  <View style={[styles.item, styles.row]}>
    <Bone {...picture} radius={8} />
    <View style={styles.texts}>
      <Bone width="60%" height={14} />
      <Bone width="90%" height={18} />
      <Bone width="70%" height={14} />
    </View>
  </View>
);

const picture = { width: 100, height: 68 };
const styles = StyleSheet.create({
  item: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { ...picture, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  time: { fontSize: 12, lineHeight: 16, fontWeight: '500', color: ColorEnum.main },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  detail: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
