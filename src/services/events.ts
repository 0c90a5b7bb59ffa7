import { useEffect, useRef, useState } from 'react';

type ShowSheet = { onHide?: () => void; delay?: number };
/** Every event of the app, with what it carries */
export type AppEvents = {
  'modal.job-verified.show': ShowSheet;
  'modal.job-flash.show': ShowSheet;
  'job-detail.modal-intro.close': object;
  'home.tour-guide.show': object;
};
type Listener<Name extends keyof AppEvents> = (payload: AppEvents[Name]) => void;

const listeners: { [Name in keyof AppEvents]: Set<Listener<Name>> } = {
  'modal.job-verified.show': new Set(),
  'modal.job-flash.show': new Set(),
  'job-detail.modal-intro.close': new Set(),
  'home.tour-guide.show': new Set(),
};

export const AppEventBus = {
  subscribe<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) {
    listeners[name].add(listener);
  },
  unsubscribe<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) {
    listeners[name].delete(listener);
  },
  dispatch<Name extends keyof AppEvents>(name: Name, payload: AppEvents[Name]) {
    for (const listener of [...listeners[name]]) listener(payload);
  },
};

/** Calls the handler with each event while the component is mounted; `off` pauses it and `on` goes on. */
export function useAppEventListener<Name extends keyof AppEvents>(eventName: Name, handler: Listener<Name>) {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });

  const [subscription] = useState(() => {
    const listener: Listener<Name> = payload => latest.current(payload);
    return {
      on: () => AppEventBus.subscribe(eventName, listener),
      off: () => AppEventBus.unsubscribe(eventName, listener),
    };
  });
  useEffect(() => {
    subscription.on();
    return subscription.off;
  }, [subscription]);

  return subscription;
}
