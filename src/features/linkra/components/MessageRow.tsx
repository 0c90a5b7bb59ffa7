import { View, type ViewProps } from 'react-native';
import { useAppSelector } from '#/services/store/hooks';
import { clockOf } from '../grouping';
import type { ChatMessage } from '../model';

type MessageRowProps = ViewProps & {
  message: ChatMessage;
  /** How far it has come. */
  state?: string;
};

/** The line of one message. Screen readers tell it in one piece, with who wrote it and when. */
export function MessageRow({ message, state, ...others }: MessageRowProps) {
  const employer = useAppSelector(({ chatState }) => chatState.employer?.fullname) || 'Nhà tuyển dụng';
  const text = `${message.employer_send_id ? employer : 'Bạn'}: ${message.message_body}`;
  return <View accessible role="group" aria-label={[text, clockOf(message), state].filter(Boolean).join(', ')} {...others} />;
}
