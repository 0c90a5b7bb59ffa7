import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';

const enough = 64;

/** The browser's twin: the scroll view comes as its child, and a touch pulls it down. */
export function PullToRefresh({ refreshing, onRefresh, enabled = true, style, children }: RefreshControlProps & { children?: ReactNode }) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useEffectEvent(() => {
    if (enabled && !refreshing) onRefresh?.();
  });
  useEffect(() => {
    // In the browser a view is an element of the page.
    const element = box.current instanceof HTMLElement ? box.current : null;
    const scroller = element?.lastElementChild;
    if (!element || !scroller) return;
    let start: number | undefined;
    let distance = 0;
    const down = ({ touches }: TouchEvent) => {
      start = scroller.scrollTop <= 0 ? touches[0].clientY : undefined;
    };
    const move = ({ touches }: TouchEvent) => {
      if (start === undefined) return;
      distance = scroller.scrollTop > 0 ? 0 : Math.max(touches[0].clientY - start, 0) / 2;
      setPulled(Math.min(distance, enough));
    };
    const up = () => {
      if (distance >= enough) refresh();
      distance = 0;
      setPulled(0);
    };
    element.addEventListener('touchstart', down, { passive: true });
    element.addEventListener('touchmove', move, { passive: true });
    element.addEventListener('touchend', up);
    return () => {
      element.removeEventListener('touchstart', down);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', up);
    };
  }, []);
  const shown = refreshing ? enough : pulled;
  return (
    <View ref={box} style={[style, styles.box]}>
      <View
        aria-hidden={!refreshing}
        style={[styles.spinner, { opacity: shown / enough, transform: [{ translateY: shown - enough }] }]}
        pointerEvents="none"
      >
        <ActivityIndicator aria-label="Đang tải" color={ColorEnum.main} animating={refreshing} hidesWhenStopped={false} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    zIndex: 1,
    padding: 8,
    borderRadius: 20,
    backgroundColor: ColorEnum.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
});
