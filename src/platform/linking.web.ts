import type { Links } from './linking';
import { logCall } from './standIn.web';

export type { Links };

/** The page's own address is no link into the app: `?link=` names one, and a message `{ link }` to the window brings a later one. */
export const linking: Links = {
  canOpen: async url => /^(https?|mailto|tel):/i.test(url),
  async open(url) {
    logCall('linking.open', url);
    globalThis.open(url, '_blank', 'noopener');
  },
  async openSettings() {
    logCall('linking.openSettings');
  },
  launchLink: async () => new URLSearchParams(globalThis.location.search).get('link'),
  forgetLaunchLink() {},
  onLink(listener) {
    const read = (event: MessageEvent<unknown>) => {
      const { data } = event;
      if (
        event.origin === globalThis.location.origin &&
        data &&
        typeof data === 'object' &&
        'link' in data &&
        typeof data.link === 'string'
      )
        listener(data.link);
    };
    globalThis.addEventListener('message', read);
    return () => globalThis.removeEventListener('message', read);
  },
};
