import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { type CarouselRef, Carousel as Pages } from 'react-native-reanimated-carousel';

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
  style,
  ref,
}: CarouselProps<Item>) {
  const pages = useRef<CarouselRef>(null);
  useImperativeHandle(ref, () => ({
    next: () => pages.current?.next(),
    scrollTo: index => pages.current?.scrollTo({ index, animated: true }),
  }));
  return (
    <Pages
      ref={pages}
      data={data}
      renderItem={info => <View style={{ height }}>{renderItem(info)}</View>}
      style={[{ width, height }, style]}
      loop={loop}
      autoplay={autoPlay}
      autoplayInterval={autoPlayInterval}
      animation={{ type: 'timing', duration: scrollAnimationDuration }}
      progress={progress}
      onSnapToItem={onSnapToItem}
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
  /** Of a page */
  height: number;
  loop?: boolean;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Of one page change, in milliseconds. */
  scrollAnimationDuration?: number;
  progress?: SharedValue<number>;
  onSnapToItem?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselHandle>;
};
