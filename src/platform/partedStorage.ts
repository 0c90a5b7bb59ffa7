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

/** Never parts the two halves of an emoji: Android cannot write one alone. */
function cut(text: string, limit: number) {
  const pieces: string[] = [];
  for (let from = 0, to = 0; from < text.length; from = to) {
    to = from + limit;
    if (/[\uD800-\uDBFF]/.test(text.charAt(to - 1))) to -= 1;
    pieces.push(text.slice(from, to));
  }
  return pieces;
}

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
        const pieces = value.length > limit ? cut(value, limit) : [];
        const parts = pieces.map((piece, index): [string, string] => [partKey(key, index), piece]);
        await rows.multiSet([[key, parts.length ? `${mark}${parts.length}` : value], ...parts]);
        if (old.length > parts.length) await rows.multiRemove(old.slice(parts.length));
      }),
    removeItem: key => inTurn(async () => rows.multiRemove([key, ...partKeys(key, await readHead(key))])),
  };
}
