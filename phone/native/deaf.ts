/** A native module that does what is `known`; everything else it is asked for answers with nothing. */
export const deaf = (known: object): object =>
  new Proxy(known, {
    get(target, name) {
      // Whoever asks for these only wants to know what kind of thing it has.
      if (name in target || typeof name !== 'string' || ['then', 'toJSON', '$$typeof'].includes(name)) return Reflect.get(target, name);
      const answer = async () => null;
      Reflect.set(target, name, answer);
      return answer;
    },
  });

/** Gives each thing by its name, made when first asked for; nothing for a name that is absent. */
export function byName(make: (name: string) => object | undefined) {
  const made: Record<string, object | undefined> = {};
  return (name: string | symbol) => {
    if (typeof name !== 'string') return undefined;
    if (!(name in made)) made[name] = make(name);
    return made[name];
  };
}
