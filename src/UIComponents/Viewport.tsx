import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { watchView } from './watchView';

export const AreaContext = createContext<RefObject<View | null> | null>(null);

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
  useEffect(() => watchView({ box, area, share, isCovered: () => isCovered() }, inside => report(inside)), [area, share]);
  return (
    <View ref={box} collapsable={false} style={style}>
      {children}
    </View>
  );
}
type InViewportProps = {
  onEnter?: () => void;
  onLeave?: () => void;
  /** The part of it that must be in view, or of the area that it must cover; 0 means any of it. */
  share?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
