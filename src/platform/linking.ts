import { latestContext } from 'expo-updates';
import { Linking } from 'react-native';

export type Links = {
  canOpen: (url: string) => Promise<boolean>;
  open: (url: string) => Promise<void>;
  /** The app's own page of the system settings */
  openSettings: () => Promise<void>;
  /** The link that launched the app, the same for the whole run */
  launchLink: () => Promise<string | null>;
  /** Links that arrive while the app runs; gives the function that ends it. */
  onLink: (listener: (url: string) => void) => () => void;
};

let launched: Promise<string | null> | undefined;

export const linking: Links = {
  canOpen: url => Linking.canOpenURL(url),
  open: async url => {
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
  launchLink() {
    // An update starts the code anew, not the app: what launched that was followed before.
    launched ??= latestContext.restartCount ? Promise.resolve(null) : Linking.getInitialURL();
    return launched;
  },
  onLink(listener) {
    const subscription = Linking.addEventListener('url', event => listener(event.url));
    return () => subscription.remove();
  },
};
