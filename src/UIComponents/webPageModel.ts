import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageHandle = {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  /** Runs a script in the page. */
  run: (script: string) => void;
  /** Clears history and cache, where the system can. */
  forget: () => void;
};
export type WebPageHistory = {
  url: string;
  /** Until then the former page may still stand there, and would borrow the name and the lock of an address that never answers. */
  isShown: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
};
export type WebPageProps = {
  url?: string;
  /** A page that the app itself has written, in place of `url`. */
  html?: string;
  cache?: boolean;
  /** A laid out sheet: Android would enlarge its letters with those of the system, and the layout breaks. */
  isSheet?: boolean;
  /** Runs after each load. */
  script?: string;
  /** With false the page stays where it is. */
  allow?: (url: string) => boolean;
  /** Stands over the page until it has loaded. */
  loading?: ReactElement;
  onLoadStart?: () => void;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  /** Also after a failure. */
  onLoadEnd?: () => void;
  onHistory?: (state: WebPageHistory) => void;
  /** With the status when the server answered with a failure. */
  onError?: (status?: number) => void;
  /** What the page sends to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
};
