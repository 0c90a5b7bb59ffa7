export type PressedData = Record<string, unknown>;
type Listener = (data: PressedData) => void;

/** Hands each pressed notification over exactly once; what nobody listens for yet waits. */
export function createPressQueue() {
  const seen = new Set<string>();
  const waiting: PressedData[] = [];
  let current: Listener | undefined;

  return {
    arrive(id: string, data: PressedData | null | undefined) {
      if (!data || seen.has(id)) return;
      seen.add(id);
      if (current) current(data);
      else waiting.push(data);
    },
    /** One that is not handed over. */
    pass(id: string) {
      seen.add(id);
    },
    listen(listener: Listener) {
      current = listener;
      for (const data of waiting.splice(0)) listener(data);
      return () => {
        if (current === listener) current = undefined;
      };
    },
  };
}
