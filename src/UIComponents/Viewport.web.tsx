import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { InViewportProps } from './Viewport';

/** The browser knows by itself what a scroll view cuts off. */
export function Viewport({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={style}>{children}</View>;
}

const steps = Array.from({ length: 21 }, (_, index) => index / 20);

export function InViewport({ onEnter, onLeave, share = 1, style, children }: InViewportProps) {
  const box = useRef<View>(null);
  const isInside = useRef(false);
  const report = useEffectEvent((inside: boolean) => {
    if (inside === isInside.current) return;
    isInside.current = inside;
    if (inside) onEnter?.();
    else onLeave?.();
  });
  useEffect(() => {
    const observer = new IntersectionObserver(
      entries => {
        const { isIntersecting, intersectionRatio, intersectionRect, rootBounds } = entries[entries.length - 1];
        const covers = rootBounds ? intersectionRect.height / rootBounds.height : 0;
        report(isIntersecting && Math.max(intersectionRatio, covers) >= share - 0.01);
      },
      { threshold: steps },
    );
    // In the browser a view is an element of the page.
    if (box.current instanceof Element) observer.observe(box.current);
    return () => observer.disconnect();
  }, [share]);
  return (
    <View ref={box} style={style}>
      {children}
    </View>
  );
}
