import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { screenHeight, screenWidth } from '#/services/configs';

export type Watched = {
  box: RefObject<View | null>;
  /** Cuts the box off; without it the screen does. */
  area: RefObject<View | null> | null;
  /** The part that must be in view. */
  share: number;
  /** Another route lies over the box: what was reported last stands. */
  isCovered: () => boolean;
};

/** Reports again and again whether a box is in view. Gives the way to stop. */
export function watchView({ box, area, share, isCovered }: Watched, report: (inside: boolean) => void) {
  const look = () => {
    if (isCovered()) return;
    measure(box.current, frame =>
      area ? measure(area.current, around => report(shows(frame, around, share))) : report(shows(frame, screenFrame, share)),
    );
  };
  looks.add(look);
  // No event tells of every scroll around a view, so all of them are looked at together: four times a second, once when nobody touches a phone.
  timer ??= setInterval(() => {
    round += 1;
    const isResting = Platform.OS !== 'web' && Date.now() - touchedAt > 5000;
    if (isResting && round % 4) return;
    for (const each of looks) each();
  }, 250);
  return () => {
    looks.delete(look);
    if (looks.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const looks = new Set<() => void>();
let round = 0;
let touchedAt = Date.now();
export const noteTouch = () => {
  touchedAt = Date.now();
};
let timer: ReturnType<typeof setInterval> | undefined;

type Frame = { left: number; top: number; width: number; height: number };
const screenFrame: Frame = { left: 0, top: 0, width: screenWidth, height: screenHeight };

function measure(view: View | null, onMeasured: (frame: Frame) => void) {
  view?.measureInWindow((left, top, width, height) => onMeasured({ left, top, width, height }));
}

function shows(frame: Frame, around: Frame, share: number) {
  const width = Math.min(frame.left + frame.width, around.left + around.width) - Math.max(frame.left, around.left);
  const height = Math.min(frame.top + frame.height, around.top + around.height) - Math.max(frame.top, around.top);
  if (width <= 0 || height <= 0) return false;
  // Half a point is lost in rounding.
  const wide = width + 0.5 >= share * Math.min(frame.width, around.width);
  const high = height + 0.5 >= share * Math.min(frame.height, around.height);
  return wide && high;
}
