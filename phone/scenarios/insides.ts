type Module = { exports: object };
type Factory = (...values: unknown[]) => void;
type Define = (factory: Factory, ...rest: unknown[]) => void;

// The bundler's `__d` takes each module of the app: from then on we see it when it runs.
const modules: Module[] = [];
const isModule = (value: unknown): value is Module => typeof value === 'object' && value !== null && 'exports' in value;
let define: Define;
Object.defineProperty(globalThis, '__d', {
  configurable: true,
  set(given: Define) {
    define = given;
  },
  get:
    () =>
    (factory: Factory, ...rest: unknown[]) =>
      define(
        (...values) => {
          modules.push(...values.filter(isModule).slice(0, 1));
          factory(...values);
        },
        ...rest,
      ),
});

/** The module of the running app that exports this name. */
export function inside<Exports extends object>(name: keyof Exports & string) {
  const exportsIt = (exports: object): exports is Exports => name in Object(exports);
  const found = modules.map(({ exports }) => exports).find(exportsIt);
  if (!found) throw new Error(`The app has loaded nothing that exports ${name}`);
  return found;
}
