import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapMarker, type MapRegion } from '#/platform/map';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { groupJobs, inOldOrder, type Place, placesIn } from '../../components/map/places';
import type { JobRecord } from '../../model';

type JobMarkersProps = { jobs: JobRecord[]; region: MapRegion; onPress: (place: Place) => void };

export function JobMarkers({ jobs, region, onPress }: JobMarkersProps) {
  const groups = groupJobs(jobs);
  const [shown, setShown] = useState<string[]>([]);
  const places = inOldOrder(placesIn(groups, region), shown);
  const keys = places.map(({ key }) => key);
  if (keys.join(' ') !== shown.join(' ')) setShown(keys);
  return places.map(place => {
    const count = place.ids.length;
    const press = () => onPress(place);
    if (count === 1) {
      const title = jobs.find(({ id }) => id === place.ids[0])?.title ?? '';
      return <MapMarker key={place.key} at={place} label={title} picture={images.map.marker} onPress={press} />;
    }
    return (
      <MapMarker key={place.key} at={place} label={`${count} việc làm`} onPress={press}>
        <Cluster count={count} />
      </MapMarker>
    );
  });
}

const Cluster = ({ count }: { count: number }) => (
  <View style={[styles.halo, count >= 10 && styles.large]}>
    <View style={styles.bubble}>
      <AppText style={styles.count}>{count}</AppText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  halo: { width: 46, height: 46, padding: 5, borderRadius: 30, backgroundColor: `${ColorEnum.main}40` },
  large: { width: 56, height: 56, padding: 6 },
  bubble: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 30, backgroundColor: ColorEnum.main },
  count: { fontSize: 15, fontWeight: '700', color: ColorEnum.white },
});
