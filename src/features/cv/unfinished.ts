import { useEffect, useEffectEvent } from 'react';
import type { CVDocument } from './model';

type Texts = Record<string, unknown>;
/** The open forms, the one in front last. */
let forms: ((inFront: Texts) => Texts)[] = [];

/**
 * For a form whose text is not in the document yet: the phone may end the app before it is. `tell` gets what the form
 * in front of it holds.
 */
export function useUnfinished(tell: (inFront: Texts) => Texts) {
  const ask = useEffectEvent(tell);
  useEffect(() => {
    const form = (inFront: Texts) => ask(inFront);
    forms.push(form);
    return () => {
      forms = forms.filter(other => other !== form);
    };
  }, []);
}

/** The blocks as their open forms would write them. */
export const unfinishedBlocks = (): Partial<CVDocument> => forms.reduceRight((inFront, form) => form(inFront), {});
