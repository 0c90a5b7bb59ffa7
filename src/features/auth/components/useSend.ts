import type { UnknownAction } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { useAppDispatch } from '#/services/store/hooks';

/** Dispatches, but not the same again for the second tap of a double one: the blocking loader comes too late for it. */
export function useSend() {
  const dispatch = useAppDispatch();
  const last = useRef({ text: '', time: 0 });
  return (action: UnknownAction) => {
    const text = JSON.stringify(action);
    const time = performance.now();
    if (text === last.current.text && time - last.current.time < 600) return;
    last.current = { text, time };
    dispatch(action);
  };
}
