/** Whether two documents say the same. A missing entry and an undefined one do. */
export function isEqual(one: unknown, other: unknown): boolean {
  if (!isObject(one) || !isObject(other)) return one === other;
  return Object.keys({ ...one, ...other }).every(key => isEqual(Reflect.get(one, key), Reflect.get(other, key)));
}
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * Whether a stored record is the one that was sent: the server took it, but its answer was lost, and the user saves it again. The
 * server may write a number as text, and leave out what is empty.
 */
export const holds = (stored: object, sent: object) =>
  Object.entries(sent).every(([key, value]) => key === 'id' || isEqual(plain(Reflect.get(stored, key)), plain(value)));
const plain = (value: unknown) => (isObject(value) ? value : String(value ?? ''));
