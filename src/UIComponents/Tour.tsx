import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { Backdrop } from './Backdrop';
import { Above, useCoverage } from './Layer';
import { useBackPress } from './useBackPress';
import { SurfaceContext } from './usePress';
import { AreaContext } from './Viewport';

type Step = {
  name: string;
  order: number;
  radius: number;
  target: RefObject<View | null>;
  /** What cuts the target off as it scrolls; without it the screen does. */
  area: RefObject<View | null> | null;
};
type Tour = {
  /** Begins at the step of that name, else at the first. */
  start: (name?: string) => void;
  next: () => void;
  stop: () => void;
  /** Counted from 1; 0 while no tour runs. */
  step: number;
  isLast: boolean;
  register: (step: Step) => () => void;
};
const TourContext = createContext<Tour | null>(null);

export function useTour() {
  const tour = use(TourContext);
  if (!tour) throw new Error('useTour needs a TourProvider around it');
  return tour;
}

/**
 * Leads through the `TourStep`s inside it: everything but the current one goes dark, and the tooltip tells about it. A press on
 * the dark ground ends the tour.
 */
export function TourProvider({ tooltip, children }: { tooltip: ReactNode; children: ReactNode }) {
  const [steps, setSteps] = useState<Step[]>([]);
  const [step, setStep] = useState(0);
  const tour: Tour = {
    start: name => setStep(Math.max(steps.findIndex(each => each.name === name) + 1, 1)),
    next: () => setStep(step < steps.length ? step + 1 : 0),
    stop: () => setStep(0),
    step,
    isLast: step === steps.length,
    register: added => {
      setSteps(known => [...known, added].sort((one, other) => one.order - other.order));
      return () => setSteps(known => known.filter(each => each !== added));
    },
  };
  const current = steps[step - 1];
  return (
    <TourContext value={tour}>
      {children}
      {current && (
        <Spotlight step={current} tour={tour}>
          {tooltip}
        </Spotlight>
      )}
    </TourContext>
  );
}

/** Something that the tour points at, unless `active` is false. */
export function TourStep({ name, order, radius = 8, active = true, children }: TourStepProps) {
  const target = useRef<View>(null);
  const register = use(TourContext)?.register;
  const latest = useRef(register);
  const area = use(AreaContext);
  useEffect(() => {
    if (active) return latest.current?.({ name, order, radius, target, area });
  }, [name, order, radius, active, area]);
  return (
    <View ref={target} collapsable={false}>
      {children}
    </View>
  );
}

type TourStepProps = { name: string; order: number; radius?: number; active?: boolean; children: ReactNode };

const Shade = Animated.createAnimatedComponent(Path);

/** Dark ground around the step's target while that lies in view. Until then nothing shows, and the screen can be used. */
function Spotlight({ step, tour, children }: { step: Step; tour: Tour; children: ReactNode }) {
  const ground = useRef<View>(null);
  const frame = useTargetFrame(step, ground);
  const surface = useId();
  const shape = useSharedValue<number[]>([]);
  useBackPress(!!frame, tour.stop);
  useEffect(() => {
    if (!frame) return shape.set([]);
    const next = [frame.left, frame.top, frame.width, frame.height, step.radius];
    shape.set(shape.get().length ? withTiming(next, { duration: 300 }) : next);
  }, [frame, step, shape]);
  const hole = useAnimatedProps(() => ({ d: `M0 0H4000V4000H0Z${roundedFrame(shape.get())}` }));
  const isLow = frame && frame.top + frame.height / 2 > frame.screen / 2;
  return (
    <Above modal={!!frame}>
      {/* The layer lies outside the provider. */}
      <TourContext value={tour}>
        <SurfaceContext value={surface}>
          <View ref={ground} collapsable={false} style={StyleSheet.absoluteFill} pointerEvents={frame ? 'auto' : 'none'}>
            {frame && (
              <>
                <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
                  <Shade animatedProps={hole} fillRule="evenodd" fill="#000" fillOpacity={0.6} />
                </Svg>
                <Backdrop onPress={tour.stop} />
                <Animated.View
                  key={step.name}
                  entering={FadeIn}
                  style={[styles.tooltip, isLow ? { bottom: frame.screen - frame.top + gap } : { top: frame.top + frame.height + gap }]}
                >
                  {children}
                </Animated.View>
              </>
            )}
          </View>
        </SurfaceContext>
      </TourContext>
    </Above>
  );
}

type Frame = { left: number; top: number; width: number; height: number };

/**
 * Where the target lies on the ground. It counts once it rests in full view of the screen in front, with nothing over it;
 * from then on it is followed until it leaves.
 */
function useTargetFrame({ target, area }: Step, ground: RefObject<View | null>) {
  const navigation = use(NavigationContext);
  const isCovered = useCoverage();
  const [frame, setFrame] = useState<Frame & { screen: number }>();
  const last = useRef('');
  const place = useEffectEvent((found: Frame, around: Frame, screen: Frame) => {
    const isInView =
      found.width > 0 &&
      found.left >= around.left - 1 &&
      found.top >= around.top - 1 &&
      found.left + found.width <= around.left + around.width + 1 &&
      found.top + found.height <= around.top + around.height + 1;
    const now = JSON.stringify([found, screen]);
    const rests = now === last.current;
    last.current = now;
    if (!isInView || navigation?.isFocused() === false) return setFrame(undefined);
    if (frame ? rests : !rests || isCovered()) return;
    setFrame({ ...found, left: found.left - screen.left, top: found.top - screen.top, screen: screen.height });
  });
  useEffect(() => {
    const look = () =>
      measure(ground.current, screen =>
        measure(target.current, found => {
          if (area?.current) measure(area.current, around => place(found, around, screen));
          else place(found, screen, screen);
        }),
      );
    // A new step does not wait for its target to rest.
    last.current = '';
    look();
    const timer = setInterval(look, 200);
    return () => clearInterval(timer);
  }, [target, area, ground]);
  return frame;
}

function measure(view: View | null, onMeasured: (frame: Frame) => void) {
  view?.measureInWindow((left, top, width, height) => onMeasured({ left, top, width, height }));
}

function roundedFrame([left = 0, top = 0, width = 0, height = 0, radius = 0]: number[]) {
  'worklet';
  const r = Math.min(radius, width / 2, height / 2);
  const [across, down] = [width - 2 * r, height - 2 * r];
  const corner = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x} ${y}`;
  return `M${left + r} ${top}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}Z`;
}

const gap = 12;
const styles = StyleSheet.create({ tooltip: { position: 'absolute', left: 16, right: 16 } });
