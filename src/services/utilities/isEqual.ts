/** Whether two documents say the same. A missing entry and an undefined one do. */
export function isEqual(one: unknown, other: unknown): boolean {
  if (!isObject(one) || !isObject(other)) return one === other;
  return Object.keys({ ...one, ...other }).every(key => isEqual(Reflect.get(one, key), Reflect.get(other, key)));
}
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
