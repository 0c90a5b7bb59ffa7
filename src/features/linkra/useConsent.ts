import { useAppSelector } from '#/services/store/hooks';

/** Whether the user has accepted the chat's rules; "unknown" while the chat host has yet to tell. */
export const useConsent = () =>
  useAppSelector(({ chatState: { agree_term, isAuthenticating, user_id } }) =>
    agree_term ? 'given' : isAuthenticating && !user_id ? 'unknown' : 'missing',
  );
