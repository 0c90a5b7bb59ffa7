import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { type MapHandle, StreetMap } from '#/platform/map';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW, configs, statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Touchable } from '#/UIComponents/Touchable';
import { JobCalloutTile } from '../../components/map/JobCalloutTile';
import { openJobOfMap } from '../../components/map/MapJobTile';
import { type Place, pointOf } from '../../components/map/places';
import { useTyping } from '../../components/search/useTyping';
import type { JobRecord } from '../../model';
import { jobActions } from '../../state/jobState';
import { mapActions } from '../../state/mapState';
import { FocusedJobs } from './FocusedJobs';
import { JobMarkers } from './JobMarkers';
import { KeywordPanel } from './KeywordPanel';
import { MapSearchHeader } from './MapSearchHeader';
import { RadiusBar } from './RadiusBar';
import { startRegion, useMapSearch } from './useMapSearch';

/** Jobs around the user, or around any other point that the map is moved to. */
export function MapScreen() {
  const dispatch = useAppDispatch();
  const map = useRef<MapHandle>(null);
  const { region, radius, position, ...actions } = useMapSearch(map);
  const jobs = useAppSelector(state => state.jobState.listJobsSearch);
  const hasSuggestions = useAppSelector(state => state.jobState.suggestedKeywords.length > 0);
  const [pressed, setPressed] = useState<number>();
  // Every search lets go of the marker.
  const hasMarker = useAppSelector(state => state.mapState.focusedJobs !== null);
  const called = hasMarker ? jobs.find(({ id }) => id === pressed) : undefined;
  const { isTyping, ...typing } = useTyping();

  useEffect(() => {
    trackingEvent(gaEvents.VIEW_NEARBY_JOBS);
    return () => {
      dispatch(mapActions.reset());
      dispatch(jobActions.resetListJobSearch());
    };
  }, [dispatch]);

  const onTouch = () => {
    Keyboard.dismiss();
    setPressed(undefined);
    if (hasSuggestions) dispatch(jobActions.clearSuggestedKeywords());
  };
  const onPressPlace = ({ ids, ...point }: Place) => {
    setPressed(ids.length === 1 ? ids[0] : undefined);
    const shown = jobs.filter(({ id }) => ids.includes(id));
    if (ids.length === 1 || shown.every(job => isAt(job, shown[0]))) actions.moveTo(point, configs.radiusToDelta[0]);
    else
      map.current?.fit(
        shown.flatMap(job => pointOf(job) ?? []),
        { top: 150, right: 30, bottom: 220, left: 30 },
      );
    dispatch(mapActions.focusJobs({ jobs: ids.length === 1 ? jobs.filter(job => isAt(job, shown[0])) : shown }));
  };
  const goToMyPosition = () => {
    setPressed(undefined);
    actions.goToMyPosition();
  };
  return (
    <View style={styles.screen}>
      <StreetMap ref={map} start={startRegion} position={position} onMoved={actions.onMoved} onTouch={onTouch}>
        <JobMarkers jobs={jobs} region={region} onPress={onPressPlace} />
      </StreetMap>
      {called ? (
        <Callout key={called.id} job={called} />
      ) : (
        <View pointerEvents="none" style={styles.upperHalf}>
          <Image source={images.map.pin} style={styles.pin} />
        </View>
      )}
      {!hasSuggestions && !isTyping && <MyLocationButton onPress={goToMyPosition} />}
      <FocusedJobs />
      <View style={styles.head}>
        <MapSearchHeader {...typing} onSubmit={() => actions.search()} />
        <RadiusBar radius={radius} onChange={actions.changeRadius} onSearch={actions.searchHere} />
        <KeywordPanel isTyping={isTyping} onSearch={actions.search} />
      </View>
    </View>
  );
}

const isAt = (job: JobRecord, other: JobRecord) => {
  const [one, two] = [pointOf(job), pointOf(other)];
  return Boolean(one && two) && one?.latitude === two?.latitude && one?.longitude === two?.longitude;
};

/** A pressed marker moves to the middle of the map, where its job waits for it in place of the pin. */
const Callout = ({ job }: { job: JobRecord }) => (
  <Animated.View entering={FadeIn.delay(450).duration(150)} pointerEvents="box-none" style={styles.upperHalf}>
    <Touchable hitSlop={0} aria-label={`Mở ${job.title}`} onPress={() => openJobOfMap(job)} style={styles.callout}>
      <JobCalloutTile job={job} />
    </Touchable>
  </Animated.View>
);

const MyLocationButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    aria-label="Vị trí của tôi"
    onPress={() => {
      Keyboard.dismiss();
      onPress();
    }}
    style={styles.myLocation}
  >
    <MaterialCommunityIcons name="crosshairs-gps" size={22} color={ColorEnum.gray700} />
  </Touchable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: ColorEnum.white },
  upperHalf: { position: 'absolute', right: 0, bottom: '50%', left: 0, alignItems: 'center' },
  pin: { width: 40, height: 40 },
  callout: { ...CARD_SHADOW, shadowOpacity: 0.2, marginBottom: 43, borderRadius: 10 },
  head: {
    ...CARD_SHADOW,
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    paddingTop: statusBarHeight,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: ColorEnum.white,
  },
  myLocation: {
    ...CARD_SHADOW,
    position: 'absolute',
    top: statusBarHeight + 110,
    right: 16,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: ColorEnum.white,
  },
});
