import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { Destination, plyxSplashStyles } from './StillPicture';

const length = 3200;
/** A film that cannot play must not keep anybody out. */
const limit = 15_000;

/** The mascot runs through the night city, and the logo lights up behind it. */
export function PlyxFilm({ onEnd }: { onEnd: () => void }) {
  const time = useSharedValue(0);
  const hasEnded = useRef(false);
  const end = useEffectEvent(() => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    onEnd();
  });
  useEffect(() => {
    const finish = () => end();
    time.set(
      withTiming(length, { duration: length, easing: Easing.linear }, finished => {
        'worklet';
        if (finished) scheduleOnRN(finish);
      }),
    );
    const timer = setTimeout(finish, limit);
    return () => clearTimeout(timer);
  }, [time]);

  const city = useAnimatedStyle(() => ({ opacity: interpolate(time.get(), [0, 700], [0, 1], 'clamp') }));
  const runner = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(time.get(), [200, 2400], [-runnerSize, screenWidth], 'clamp') }],
  }));
  const logo = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [lit, lit + 250], [0, 1], 'clamp'),
    transform: [{ scale: interpolate(time.get(), [lit, lit + 350, lit + 550], [0.5, 1.1, 1], 'clamp') }],
  }));
  const text = useAnimatedStyle(() => ({ opacity: interpolate(time.get(), [2500, 2900], [0, 1], 'clamp') }));
  return (
    <View style={plyxSplashStyles.whole} testID="plyx-film">
      <Animated.View style={[plyxSplashStyles.whole, city]}>
        <Image source={images.plyx.splash} style={plyxSplashStyles.picture} contentFit="cover" />
      </Animated.View>
      <View style={[plyxSplashStyles.whole, styles.lights]}>
        {[0, 1, 2].map(index => (
          <Ring key={index} time={time} start={lit + index * 180} />
        ))}
        {sparks.map(spark => (
          <Spark key={spark.angle} time={time} {...spark} />
        ))}
      </View>
      <View style={plyxSplashStyles.middle}>
        <Animated.View style={logo}>
          <Image source={images.plyx.logo} style={plyxSplashStyles.logo} contentFit="contain" />
        </Animated.View>
        <Animated.View style={text}>
          <Destination />
        </Animated.View>
      </View>
      <Animated.View style={[styles.runner, runner]}>
        <Image source={animations.gif.mimzoRunBig} style={styles.mascot} contentFit="contain" />
      </Animated.View>
    </View>
  );
}

const gold = '#F5C869';
const runnerSize = 170;
/** When the mascot passes the middle. */
const lit = 1200;

function Ring({ time, start }: { time: SharedValue<number>; start: number }) {
  const spreading = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [start, start + 100, start + 1000], [0, 0.6, 0], 'clamp'),
    transform: [{ scale: interpolate(time.get(), [start, start + 1000], [0.2, 2.4], 'clamp') }],
  }));
  return <Animated.View style={[styles.ring, spreading]} />;
}

const sparks = Array.from({ length: 8 }, (_, index) => ({
  angle: (index / 8) * 2 * Math.PI + 0.3,
  distance: index % 2 ? 170 : 125,
  size: index % 2 ? 14 : 22,
  color: index % 3 ? gold : ColorEnum.green40,
}));

function Spark({ time, angle, distance, size, color }: { time: SharedValue<number> } & (typeof sparks)[number]) {
  const flying = useAnimatedStyle(() => {
    const way = interpolate(time.get(), [lit, lit + 900], [0.3, 1], 'clamp') * distance;
    return {
      opacity: interpolate(time.get(), [lit, lit + 200, lit + 700, lit + 1100], [0, 1, 1, 0], 'clamp'),
      transform: [
        { translateX: Math.cos(angle) * way },
        { translateY: Math.sin(angle) * way },
        { rotate: `${interpolate(time.get(), [lit, lit + 1100], [0, 90], 'clamp')}deg` },
      ],
    };
  });
  return (
    <Animated.View style={[styles.spark, flying]}>
      <Svg width={size} height={size} viewBox="-10 -10 20 20">
        <Path d="M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z" fill={color} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The logo stands above the middle by half the text below it.
  lights: { top: -64, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: 160, height: 160, borderWidth: 2, borderRadius: 80, borderColor: ColorEnum.green40 },
  spark: { position: 'absolute' },
  runner: { position: 'absolute', bottom: 24, left: 0 },
  mascot: { width: runnerSize, height: runnerSize },
});
