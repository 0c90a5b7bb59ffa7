import { latestContext } from 'expo-updates';
import { Linking } from 'react-native';

export type Links = {
  canOpen: (url: string) => Promise<boolean>;
  open: (url: string) => Promise<void>;
  /** The app's own page of the system settings */
  openSettings: () => Promise<void>;
  /** The link that launched the app, the same as long as its window stands */
  launchLink: () => Promise<string | null>;
  /** For a new window, which has a launch link of its own */
  forgetLaunchLink: () => void;
  /** Links that arrive while the app runs; gives the function that ends it. */
  onLink: (listener: (url: string) => void) => () => void;
};

// An update starts the code anew, not the app: what launched that was followed before.
let launched: Promise<string | null> | undefined = latestContext.restartCount ? Promise.resolve(null) : undefined;

export const linking: Links = {
  canOpen: url => Linking.canOpenURL(url),
  open: async url => {
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
  launchLink() {
    launched ??= Linking.getInitialURL();
    return launched;
  },
  forgetLaunchLink() {
    launched = undefined;
  },
  onLink(listener) {
    const subscription = Linking.addEventListener('url', event => listener(event.url));
    return () => subscription.remove();
  },
};
