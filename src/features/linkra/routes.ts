import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  tabs: [{ name: 'ListConversation' }],
  main: [{ name: 'Conversation' }],
};
