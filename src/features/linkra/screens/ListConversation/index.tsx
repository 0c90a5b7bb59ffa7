import { useGetPlyxStatus } from '#/services/store/hooks';
import { ConversationListNormal } from './ConversationListNormal';
import { ConversationListPlyx } from './ConversationListPlyx';

/** The tab with the user's conversations. */
export const ListConversation = () => (useGetPlyxStatus() ? <ConversationListPlyx /> : <ConversationListNormal />);
