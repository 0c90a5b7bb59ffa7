import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MouseDragProps } from './MouseDrag';

export function MouseDrag({ snap, inset = 0, movesItself = false, children }: MouseDragProps) {
  const box = useRef<View>(null);
  useEffect(() => {
    // In the browser a view is an element of the page.
    const element = box.current instanceof HTMLElement ? box.current : null;
    const scroller = element?.firstElementChild;
    if (!element || !(scroller instanceof HTMLElement)) return;
    scroller.style.scrollPaddingLeft = `${inset}px`;
    let start: { x: number; left: number } | undefined;
    let isDragged = false;

    const down = ({ pointerType, button, clientX }: PointerEvent) => {
      if (pointerType === 'mouse' && button === 0) start = { x: clientX, left: scroller.scrollLeft };
    };
    const move = ({ clientX }: PointerEvent) => {
      if (!start) return;
      const distance = start.x - clientX;
      if (Math.abs(distance) > 5) isDragged = true;
      if (!isDragged || movesItself) return;
      scroller.style.scrollSnapType = 'none';
      scroller.scrollLeft = start.left + distance;
    };
    const up = () => {
      if (start && isDragged && snap) {
        const way = scroller.scrollLeft - start.left;
        const pages = Math.abs(way) > snap / 5 ? Math.sign(way) * Math.max(Math.round(Math.abs(way) / snap), 1) : 0;
        const target = (Math.round(start.left / snap) + pages) * snap;
        scroller.scrollBy({ left: target - scroller.scrollLeft, behavior: 'smooth' });
      }
      start = undefined;
      // The click comes first.
      setTimeout(() => {
        isDragged = false;
      });
    };
    const rest = () => {
      if (!start) scroller.style.scrollSnapType = '';
    };
    // The end of a pull is no press on what was pulled.
    const click = (event: MouseEvent) => {
      if (isDragged) event.stopPropagation();
    };
    const keep = (event: Event) => event.preventDefault();
    element.addEventListener('pointerdown', down);
    element.addEventListener('click', click, true);
    element.addEventListener('dragstart', keep);
    scroller.addEventListener('scrollend', rest);
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', up);
    return () => {
      element.removeEventListener('pointerdown', down);
      element.removeEventListener('click', click, true);
      element.removeEventListener('dragstart', keep);
      scroller.removeEventListener('scrollend', rest);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', up);
    };
  }, [snap, inset, movesItself]);
  return <View ref={box}>{children}</View>;
}
