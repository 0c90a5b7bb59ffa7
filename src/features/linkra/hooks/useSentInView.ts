import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { ChatMessage } from '../model';

/** For the list of a conversation, newest first: what the user sends comes into view, however far up they were reading. */
export function useSentInView(messages: ChatMessage[]) {
  const list = useRef<FlatList>(null);
  // Only messages built on the phone have it.
  const sent = messages.at(-1)?.id;
  useEffect(() => {
    if (sent) list.current?.scrollToOffset({ offset: 0 });
  }, [sent]);
  return list;
}
