import { type ComponentType, type LazyExoticComponent, lazy, Suspense, useState } from 'react';

/** A part that is fetched when it is first drawn. After a failure the next drawing fetches it again, which `lazy` alone never does. */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let current: LazyExoticComponent<ComponentType<Props>>;
  const renew = () => {
    current = lazy(async () => {
      try {
        return { default: await load() };
      } catch (error) {
        renew();
        throw error;
      }
    });
  };
  renew();
  return function LazyPart(props: Props) {
    const [Part] = useState(() => current);
    return (
      <Suspense>
        <Part {...props} />
      </Suspense>
    );
  };
}
