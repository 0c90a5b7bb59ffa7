import type { Storage } from './storage';

type Rows = {
  multiGet: (keys: string[]) => Promise<readonly (readonly [string, string | null])[]>;
  multiSet: (rows: [string, string][]) => Promise<void>;
  multiRemove: (keys: string[]) => Promise<void>;
};

// Android cannot read back a row above 2 MB, and a letter takes up to three bytes.
const longest = 500_000;
const mark = '//parts/';
const partKey = (key: string, index: number) => `${key}//part/${index}`;
const partKeys = (key: string, head: string | null | undefined) =>
  head?.startsWith(mark) ? Array.from({ length: Number(head.slice(mark.length)) }, (_, index) => partKey(key, index)) : [];

/** Keeps long texts in several rows, and does one operation after the other. */
export function createPartedStorage(rows: Rows, limit = longest): Storage {
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <T>(operation: () => Promise<T>) => {
    const result = last.then(operation);
    last = result.catch(() => {});
    return result;
  };
  const readHead = async (key: string) => (await rows.multiGet([key]))[0]?.[1] ?? null;

  return {
    getItem: key =>
      inTurn(async () => {
        const head = await readHead(key);
        const parts = partKeys(key, head);
        if (!parts.length) return head;
        const found = new Map(await rows.multiGet(parts));
        return parts.map(part => found.get(part) ?? '').join('');
      }),
    setItem: (key, value) =>
      inTurn(async () => {
        const old = partKeys(key, await readHead(key));
        const count = value.length > limit ? Math.ceil(value.length / limit) : 0;
        const parts = Array.from({ length: count }, (_, index): [string, string] => [
          partKey(key, index),
          value.slice(index * limit, (index + 1) * limit),
        ]);
        await rows.multiSet([[key, count ? `${mark}${count}` : value], ...parts]);
        if (old.length > count) await rows.multiRemove(old.slice(count));
      }),
    removeItem: key => inTurn(async () => rows.multiRemove([key, ...partKeys(key, await readHead(key))])),
  };
}
