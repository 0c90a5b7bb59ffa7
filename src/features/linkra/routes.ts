import type { Id } from '#/services/dataServices/wire';
import type { Routes } from '#/services/navigation';
import { Conversation } from './screens/Conversation';
import { ListConversation } from './screens/ListConversation';

declare module '#/services/navigation' {
  interface RouteParams {
    ListConversation: undefined;
    /** Whom the user talks to; the conversation itself may not exist yet. */
    Conversation: { employer_id?: Id };
  }
}

export const routes: Routes = {
  tabs: [{ name: 'ListConversation', getScreen: () => ListConversation }],
  main: [{ name: 'Conversation', getScreen: () => Conversation }],
};
