import { storage } from '#/platform/storage';

/** Whether the phone is asked for the first time, which it notes as `mark` under the key. One that cannot tell says no. */
export async function isFirstTime(key: string, mark = 'true') {
  const isFirst = await storage.getItem(key).then(
    value => value === null,
    () => false,
  );
  if (isFirst) storage.setItem(key, mark).catch(() => {});
  return isFirst;
}
