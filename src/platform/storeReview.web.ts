import { linking } from './linking';
import type { StoreIdentifiers } from './storeReview';

export type { StoreIdentifiers };

export async function requestReview({ page }: StoreIdentifiers): Promise<boolean> {
  await linking.open(page);
  return true;
}
