import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { userSeniorActions } from '#/features/plyx/state/userSeniorState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { moderateScale } from '#/services/scaling';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { MouseDrag } from '#/UIComponents/MouseDrag';
import { Touchable } from '#/UIComponents/Touchable';
import { type Feature, featuresFor } from './features';
import { SlideLabelText } from './SlideLabelText';

/** The shortcuts under the search. They move sideways when there are many. */
export function IntroFeatureBar({ onPressItem }: { onPressItem: (item: Feature) => void }) {
  const hasAccount = useAppSelector(isSignedIn);
  const level = useAppSelector(state => state.userState.userLevel);
  const { measure, onScroll, thumb } = useIndicator();
  return (
    <View style={styles.bar}>
      <MouseDrag>
        <Animated.ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
          onContentSizeChange={measure}
          onScroll={onScroll}
          scrollEventThrottle={16}
        >
          {hasAccount && <PlyxEntry />}
          {featuresFor(hasAccount, level).map(item => (
            <Item key={item.name} image={item.image} label={item.label} onPress={() => onPressItem(item)} />
          ))}
        </Animated.ScrollView>
      </MouseDrag>
      <View style={styles.track}>
        <Animated.View style={[styles.thumb, thumb]} />
      </View>
    </View>
  );
}

/** Leads members and those who are invited to the Plyx edition. */
function PlyxEntry() {
  const dispatch = useAppDispatch();
  const isMember = useAppSelector(state => state.userSeniorState.isPlyx);
  const isInvited = useAppSelector(state => state.userState.info?.show_register_plyx);
  if (!isMember && !isInvited) return null;
  const open = () => {
    if (!isMember) return dispatch(userSeniorActions.checkRegisterDataPlyx());
    trackingEvent(gaEvents.USER_SWITCH_MODE_PLYX);
    dispatch(userSeniorActions.setProMode({ status: true }));
  };
  return (
    <Item image={images.homeIntroFeature.plyx} label="Plyx" onPress={open}>
      {isMember ? (
        <View style={styles.badge}>
          <AppText style={styles.badgeText}>Mới</AppText>
        </View>
      ) : (
        <SlideLabelText />
      )}
    </Item>
  );
}

type ItemProps = { image: ImageRequireSource; label: string; onPress: () => void; children?: React.ReactNode };
const Item = ({ image, label, onPress, children }: ItemProps) => (
  <Touchable aria-label={label} hitSlop={0} onPress={onPress} style={styles.item}>
    <View>
      <Image source={image} style={styles.picture} />
      {children}
    </View>
    <AppText style={styles.label} numberOfLines={1}>
      {label}
    </AppText>
  </Touchable>
);

const trackWidth = 32;

/** Shows which part of the row is in view. */
function useIndicator() {
  const ratio = useSharedValue(0);
  const width = useSharedValue(trackWidth);
  const left = useSharedValue(0);
  const measure = (contentWidth: number) => {
    ratio.set(trackWidth / contentWidth);
    const shown = screenWidth - moderateScale(10);
    width.set(withSpring(contentWidth < shown ? trackWidth : (trackWidth / contentWidth) * shown));
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    left.set(withSpring(Math.max(Math.min(contentOffset.x * ratio.get(), trackWidth - width.get()), 0)));
  });
  const thumb = useAnimatedStyle(() => ({ width: width.get(), transform: [{ translateX: left.get() }] }));
  return { measure, onScroll, thumb };
}

const styles = StyleSheet.create({
  bar: { gap: 10, paddingTop: 4, paddingBottom: 12, backgroundColor: ColorEnum.white },
  // Few items share the whole width.
  row: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: 8, paddingTop: 10 },
  item: { width: 72, alignItems: 'center', gap: 8 },
  picture: { width: 56, height: 56, borderRadius: 28 },
  label: { fontSize: moderateScale(12), lineHeight: moderateScale(16) },
  badge: {
    position: 'absolute',
    top: -6,
    right: -12,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: ColorEnum.semanticRed50,
  },
  badgeText: { fontSize: 12, lineHeight: 18, fontWeight: '600', color: ColorEnum.white },
  track: { alignSelf: 'center', width: trackWidth, height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: ColorEnum.gray50 },
  thumb: { height: 3, borderRadius: 2, backgroundColor: ColorEnum.main },
});
