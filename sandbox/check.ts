/**
 * Checks of what a request carries. Reading returns the value in its proper type or throws a `Malformed` that says
 * what is wrong and where. Numbers and flags may come as text, because queries and forms know nothing else.
 */
export type Check<T> = { read: (value: unknown, at: string) => T };
export type Read<C> = C extends Check<infer T> ? T : never;
export type Shape = Record<string, Check<unknown>>;

type OptionalKeys<S extends Shape> = { [K in keyof S]: undefined extends Read<S[K]> ? K : never }[keyof S];
export type Checked<S extends Shape> = { [K in Exclude<keyof S, OptionalKeys<S>>]: Read<S[K]> } & { [K in OptionalKeys<S>]?: Read<S[K]> };

export class Malformed extends Error {}

const fail = (at: string, expected: string, value: unknown): never => {
  throw new Malformed(value === undefined ? `${at} is missing` : `${at} must be ${expected}, not ${JSON.stringify(value)}`);
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const anything: Check<unknown> = { read: value => value };

export const text: Check<string> = { read: (value, at) => (typeof value === 'string' ? value : fail(at, 'a text', value)) };

export const number: Check<number> = {
  read: (value, at) => {
    const result = typeof value === 'string' && value.trim() ? Number(value) : value;
    return typeof result === 'number' && Number.isFinite(result) ? result : fail(at, 'a number', value);
  },
};

/** An id where the app may hold a number or a text. */
export const id: Check<string> = {
  read: (value, at) => (typeof value === 'number' || (typeof value === 'string' && value) ? String(value) : fail(at, 'an id', value)),
};

export const flag: Check<boolean> = {
  read: (value, at) => {
    if (value === true || value === 1 || value === '1' || value === 'true') return true;
    if (value === false || value === 0 || value === '0' || value === 'false') return false;
    return fail(at, 'a flag', value);
  },
};

export const anyRecord: Check<Record<string, unknown>> = { read: (value, at) => (isRecord(value) ? value : fail(at, 'a record', value)) };

export const oneOf = <const T extends string | number>(...values: T[]): Check<T> => ({
  read: (value, at) => values.find(known => String(known) === String(value)) ?? fail(at, `one of ${values.join(', ')}`, value),
});

export const list = <T>(of: Check<T>): Check<T[]> => ({
  read: (value, at) => (Array.isArray(value) ? value.map((item, index) => of.read(item, `${at}[${index}]`)) : fail(at, 'a list', value)),
});

/** Ids joined with commas, as queries carry them; empty text means none. */
export const ids: Check<number[]> = {
  read: (value, at) =>
    text
      .read(value, at)
      .split(',')
      .filter(Boolean)
      .map(item => number.read(item, at)),
};

/** A value that travels as JSON text. */
export const json = <T>(of: Check<T>): Check<T> => ({
  read: (value, at) => {
    let parsed: unknown;
    try {
      parsed = JSON.parse(text.read(value, at));
    } catch {
      return fail(at, 'JSON text', value);
    }
    return of.read(parsed, at);
  },
});

/** Absent and null both mean that nothing was given. */
export const optional = <T>(of: Check<T>): Check<T | undefined> => ({
  read: (value, at) => (value === undefined || value === null ? undefined : of.read(value, at)),
});

/** For keys that travel even when they have no value, as empty text. */
export const blank = <T>(of: Check<T>): Check<T | undefined> => ({ read: (value, at) => (value === '' ? undefined : of.read(value, at)) });

export type FileValue = { name: string; type: string; size: number; data: Buffer };
const isFile = (value: unknown): value is FileValue => isRecord(value) && value.data instanceof Buffer;
export const file: Check<FileValue> = { read: (value, at) => (isFile(value) ? value : fail(at, 'a file', value)) };

/** Exactly the keys of the shape. */
export const record = <S extends Shape>(shape: S): Check<Checked<S>> => ({
  read: (value, at) => {
    const given = anyRecord.read(value, at);
    const unknown = Object.keys(given).filter(key => !Object.hasOwn(shape, key));
    if (unknown.length) throw new Malformed(`${at} has unknown keys: ${unknown.join(', ')}`);
    return Object.fromEntries(Object.entries(shape).map(([key, check]) => [key, check.read(given[key], `${at}.${key}`)])) as Checked<S>;
  },
});

/** The first of several forms that fits. */
export const either = <Forms extends Check<unknown>[]>(...forms: Forms): Check<Read<Forms[number]>> => ({
  read: (value, at) => {
    const problems: string[] = [];
    for (const form of forms) {
      try {
        return form.read(value, at) as Read<Forms[number]>;
      } catch (error) {
        if (!(error instanceof Malformed)) throw error;
        problems.push(error.message);
      }
    }
    throw new Malformed(problems.join('; or '));
  },
});

/** Operations without a body send the JSON text null or nothing. */
export const nothing: Check<null> = { read: (value, at) => (value === undefined || value === null ? null : fail(at, 'null', value)) };
