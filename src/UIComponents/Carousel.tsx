import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { type CarouselRef, Carousel as Pages } from 'react-native-reanimated-carousel';

/** How much smaller each page of a stack is than the one before it. */
const shrinking = 0.04;

/** Pages moved by a swipe or by themselves. `progress` follows the position in fractions of a page, on the UI thread. */
export function Carousel<Item>({
  data,
  renderItem,
  width,
  height,
  loop = false,
  autoPlay = false,
  autoPlayInterval = 5000,
  scrollAnimationDuration = 1000,
  progress,
  onSnapToItem,
  mode,
  modeConfig,
  style,
  ref,
}: CarouselProps<Item>) {
  const pages = useRef<CarouselRef>(null);
  useImperativeHandle(ref, () => ({
    next: () => pages.current?.next(),
    scrollTo: index => pages.current?.scrollTo({ index, animated: true }),
  }));
  const { stackInterval = 18, showLength = 3, opacityInterval = 0.1 } = modeConfig ?? {};
  // The page in front leaves to the side, those behind it look out below it.
  const stacked = (place: number): ViewStyle => {
    'worklet';
    const depth = Math.max(place, 0);
    const away = Math.min(place, 0);
    return {
      zIndex: Math.round(100 - place * 10),
      opacity: Math.min(Math.max(showLength - depth, 0), 1) * (1 - depth * opacityInterval),
      transform: [
        { translateX: away * width * 1.2 },
        { translateY: depth * stackInterval + (depth * shrinking * height) / 2 },
        { rotateZ: `${away * 15}deg` },
        { scale: 1 - depth * shrinking },
      ],
    };
  };
  return (
    <Pages
      ref={pages}
      data={data}
      renderItem={info => <View style={{ height }}>{renderItem(info)}</View>}
      style={[{ width, height: mode ? height + stackInterval * (showLength - 1) : height }, style]}
      loop={loop}
      autoplay={autoPlay}
      autoplayInterval={autoPlayInterval}
      animation={{ type: 'timing', duration: scrollAnimationDuration }}
      progress={progress}
      onSnapToItem={onSnapToItem}
      {...(mode && { itemAnimation: stacked })}
      onConfigurePanGesture={gesture => {
        // The page below still scrolls up and down.
        gesture.activeOffsetX([-10, 10]).failOffsetY([-15, 15]).config.touchAction = 'pan-y';
      }}
    />
  );
}
export type CarouselHandle = { next: () => void; scrollTo: (index: number) => void };
type CarouselProps<Item> = {
  data: Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement;
  width: number;
  /** Of a page. In the stacked mode the pages behind it need a little more. */
  height: number;
  loop?: boolean;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Of one page change, in milliseconds. */
  scrollAnimationDuration?: number;
  progress?: SharedValue<number>;
  onSnapToItem?: (index: number) => void;
  mode?: 'vertical-stack';
  modeConfig?: { stackInterval?: number; showLength?: number; opacityInterval?: number };
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselHandle>;
};
