import type { ScreenProps } from '#/services/navigation';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { ConversationNormal } from './ConversationNormal';
import { ConversationPlyx } from './ConversationPlyx';

/** The conversation with one employer. Asked for another one, it starts afresh. */
export function Conversation({ employer_id = '' }: ScreenProps<'Conversation'>) {
  const Variant = useGetPlyxStatus() ? ConversationPlyx : ConversationNormal;
  return <Variant key={employer_id} employer_id={employer_id} />;
}
