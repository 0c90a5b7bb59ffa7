import * as StoreReview from 'expo-store-review';
import { Linking } from 'react-native';
import { device } from './device';

export type StoreIdentifiers = { iosStoreId: string; androidPackageName: string; page: string };

const opens = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

/** Within the app on iOS, on the store's page otherwise. Completes with whether the user was given the chance to rate. */
export async function requestReview({ iosStoreId, androidPackageName, page }: StoreIdentifiers): Promise<boolean> {
  if (device.isAndroid) return (await opens(`market://details?id=${androidPackageName}`)) || opens(page);
  try {
    if (await StoreReview.isAvailableAsync()) {
      await StoreReview.requestReview();
      return true;
    }
  } catch {
    // The store's page serves as well.
  }
  return opens(iosStoreId ? `itms-apps://apps.apple.com/app/id${iosStoreId}?action=write-review` : page);
}
