import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { Actions, ScreenName } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { MouseDrag } from '#/UIComponents/MouseDrag';
import { sideways } from '#/UIComponents/sideways';
import { Touchable } from '#/UIComponents/Touchable';
import { MapJobTile } from '../../components/map/MapJobTile';
import { ViewMoreButton } from '../../components/map/ViewMoreButton';
import { useFocusedJobs } from '../../hooks/useFocusedJobs';
import { useSeenJobs } from '../../hooks/useSeenJobs';

const slot = 285;
const openAll = () => Actions.NearbyJobs();

/** Counts the jobs that the user looks at on the map, and shows the first of them. */
export function FocusedJobs() {
  const { bottom } = useSafeAreaInsets();
  const count = useFocusedJobs().length;
  return (
    <View pointerEvents="box-none" style={[styles.footer, { paddingBottom: 12 + bottom + (utilities.isIphoneX() ? 8 : 0) }]}>
      <View style={styles.line}>
        <AppText style={styles.text}>
          <AppText style={styles.count}>{count >= 50 ? '50+' : count}</AppText> việc làm trong khu vực
        </AppText>
        {count > 0 && (
          <Touchable onPress={openAll}>
            <AppText style={styles.link}>Xem tất cả</AppText>
          </Touchable>
        )}
      </View>
      <FocusedJobsCarousel />
    </View>
  );
}

function FocusedJobsCarousel() {
  const jobs = useFocusedJobs();
  const list = useRef<FlatList>(null);
  const { tracker, viewabilityConfigCallbackPairs } = useSeenJobs('FocusJobs');
  // Other jobs begin with the first of them; the same ones with newer marks stay where they are.
  const ids = jobs.map(({ id }) => id).join();
  useEffect(() => {
    if (ids) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [ids]);
  return (
    <>
      <JobImpressionTracker ref={tracker} screen={ScreenName.MapScreen} />
      <MouseDrag snap={slot}>
        <FlatList
          ref={list}
          {...sideways}
          data={jobs.slice(0, 10)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <MapJobTile job={item} width={slot} />}
          getItemLayout={(_, index) => ({ length: slot, offset: slot * index, index })}
          snapToInterval={slot}
          decelerationRate="fast"
          viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
          ListFooterComponent={jobs.length > 10 ? <ViewMoreButton onPress={openAll} /> : null}
          contentContainerStyle={styles.list}
        />
      </MouseDrag>
    </>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  line: {
    ...CARD_SHADOW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 40,
    marginHorizontal: 18,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: ColorEnum.white,
  },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20, fontWeight: '400' },
  count: { fontSize: 13, lineHeight: 20, fontWeight: '700' },
  link: { fontSize: 13, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  list: { paddingTop: 10, paddingBottom: 4, paddingRight: 18 },
});
