import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { screenHeight, screenWidth } from '#/services/configs';

const AreaContext = createContext<RefObject<View | null> | null>(null);

/** The area in which `InViewport` counts as visible: put it around a scroll view. Without one it is the screen. */
export function Viewport({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const area = useRef<View>(null);
  return (
    <AreaContext value={area}>
      <View ref={area} collapsable={false} style={style}>
        {children}
      </View>
    </AreaContext>
  );
}

/** Tells when its content enters and leaves the visible area, whatever scrolls it. */
export function InViewport({ onEnter, onLeave, share = 1, style, children }: InViewportProps) {
  const box = useRef<View>(null);
  const area = use(AreaContext);
  const navigation = use(NavigationContext);
  const isInside = useRef(false);
  const report = useEffectEvent((inside: boolean) => {
    if (inside === isInside.current) return;
    isInside.current = inside;
    if (inside) onEnter?.();
    else onLeave?.();
  });
  const isCovered = useEffectEvent(() => navigation?.isFocused() === false);
  useEffect(() => {
    const look = () => {
      if (isCovered()) return;
      measure(box.current, frame =>
        area ? measure(area.current, around => report(shows(frame, around, share))) : report(shows(frame, screenFrame, share)),
      );
    };
    watch(look);
    return () => unwatch(look);
  }, [area, share]);
  return (
    <View ref={box} collapsable={false} style={style}>
      {children}
    </View>
  );
}
export type InViewportProps = {
  onEnter?: () => void;
  onLeave?: () => void;
  /** The part of it that must be in view, or of the area that it must cover; 0 means any of it. */
  share?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Frame = { left: number; top: number; width: number; height: number };
const screenFrame: Frame = { left: 0, top: 0, width: screenWidth, height: screenHeight };

function measure(view: View | null, onMeasured: (frame: Frame) => void) {
  view?.measureInWindow((left, top, width, height) => onMeasured({ left, top, width, height }));
}

export function shows(frame: Frame, around: Frame, share: number) {
  const width = Math.min(frame.left + frame.width, around.left + around.width) - Math.max(frame.left, around.left);
  const height = Math.min(frame.top + frame.height, around.top + around.height) - Math.max(frame.top, around.top);
  if (width <= 0 || height <= 0) return false;
  // Half a point is lost in rounding.
  const wide = width + 0.5 >= share * Math.min(frame.width, around.width);
  const high = height + 0.5 >= share * Math.min(frame.height, around.height);
  return wide && high;
}

// No event tells of every scroll around a view, so all of them are looked at together four times a second.
const looks = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function watch(look: () => void) {
  looks.add(look);
  timer ??= setInterval(() => {
    for (const each of looks) each();
  }, 250);
}

function unwatch(look: () => void) {
  looks.delete(look);
  if (looks.size > 0) return;
  clearInterval(timer);
  timer = undefined;
}
