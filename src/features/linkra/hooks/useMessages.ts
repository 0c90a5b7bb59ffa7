import type { Id } from '#/services/dataServices/wire';
import { useAppSelector } from '#/services/store/hooks';
import type { ChatMessage } from '../model';

/** The open conversation, oldest first: what the server has or is about to get, and last what it did not take. */
export function useMessages(employer_id: Id) {
  const messages = useAppSelector(state => state.chatState.messages);
  const refused = useAppSelector(state => state.chatState.unsent[employer_id]) ?? none;
  const isRefused = ({ id }: ChatMessage) => id !== undefined && refused.some(message => message.id === id);
  const held = refused.length ? messages.filter(message => !isRefused(message)) : messages;
  return { held, all: [...held, ...refused], isRefused };
}
const none: ChatMessage[] = [];
