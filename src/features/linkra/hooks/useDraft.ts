import { useState } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { useAppSelector } from '#/services/store/hooks';
import { atPurge } from '#/services/store/purge';

/** By user and employer. Outside the store, as nothing has to be drawn anew for them. */
const drafts = new Map<string, string>();
atPurge(() => drafts.clear());

/** The text being typed to an employer. It waits for the user's return. */
export function useDraft(employer_id: Id) {
  const user_id = useAppSelector(state => state.chatState.user_id);
  const key = `${user_id} ${employer_id}`;
  const [text, setText] = useState(() => drafts.get(key) ?? '');
  const write = (typed: string) => {
    drafts.set(key, typed);
    setText(typed);
  };
  return [text, write] as const;
}
