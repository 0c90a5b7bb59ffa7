import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { chatActions } from '../state/chatState';

/** The text being typed to an employer. It waits for the user's return. */
export function useDraft(employer_id: Id) {
  const dispatch = useAppDispatch();
  const kept = useAppSelector(state => state.chatState.drafts[employer_id]);
  const [text, setText] = useState(kept ?? '');
  const keep = useEffectEvent(() => dispatch(chatActions.keepDraft({ employer_id, text })));
  useEffect(
    () => () => {
      keep();
    },
    [],
  );
  return [text, setText] as const;
}
