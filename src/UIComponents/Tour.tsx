import { createContext, type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { Above } from './Layer';
import { useBackPress } from './useBackPress';

type Step = { name: string; order: number; radius: number; target: RefObject<View | null> };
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

/** Leads through the `TourStep`s inside it: everything but the current one goes dark, and the tooltip tells about it. */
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
  useBackPress(!!current, tour.stop);
  return (
    <TourContext value={tour}>
      {children}
      {current && (
        <Above modal>
          {/* The layer lies outside this provider. */}
          <TourContext value={tour}>
            <Spotlight step={current}>{tooltip}</Spotlight>
          </TourContext>
        </Above>
      )}
    </TourContext>
  );
}

/** Something that the tour points at, unless `active` is false. */
export function TourStep({ name, order, radius = 8, active = true, children }: TourStepProps) {
  const target = useRef<View>(null);
  const register = use(TourContext)?.register;
  const latest = useRef(register);
  useEffect(() => {
    if (active) return latest.current?.({ name, order, radius, target });
  }, [name, order, radius, active]);
  return (
    <View ref={target} collapsable={false}>
      {children}
    </View>
  );
}

type TourStepProps = { name: string; order: number; radius?: number; active?: boolean; children: ReactNode };

type Frame = { left: number; top: number; width: number; height: number; screen: number };
const Shade = Animated.createAnimatedComponent(Path);

function Spotlight({ step, children }: { step: Step; children: ReactNode }) {
  const cover = useRef<View>(null);
  const [frame, setFrame] = useState<Frame>();
  const shape = useSharedValue<number[]>([]);
  useEffect(() => {
    cover.current?.measureInWindow((coverLeft, coverTop, _, screen) =>
      step.target.current?.measureInWindow((x, y, width, height) =>
        setFrame({ left: x - coverLeft, top: y - coverTop, width, height, screen }),
      ),
    );
  }, [step]);
  useEffect(() => {
    if (!frame) return;
    const next = [frame.left, frame.top, frame.width, frame.height, step.radius];
    shape.set(shape.get().length ? withTiming(next, { duration: 300 }) : next);
  }, [frame, step, shape]);
  const hole = useAnimatedProps(() => ({ d: `M0 0H4000V4000H0Z${roundedFrame(shape.get())}` }));
  const isLow = frame && frame.top + frame.height / 2 > frame.screen / 2;
  return (
    <View ref={cover} collapsable={false} style={StyleSheet.absoluteFill}>
      {frame && (
        <>
          <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
            <Shade animatedProps={hole} fillRule="evenodd" fill="#000" fillOpacity={0.6} />
          </Svg>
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
  );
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
