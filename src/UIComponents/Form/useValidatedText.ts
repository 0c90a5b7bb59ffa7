import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

/**
 * What fields that check themselves have in common. The text is the one it starts with, which may arrive late,
 * until the user types: typed text is never replaced. `check` gives a message or an empty text.
 */
export function useValidatedText(initial = '', check: (text: string) => string) {
  const [typed, setText] = useState<string>();
  const [error, setError] = useState('');
  const input = useRef<TextInput>(null);
  const text = typed ?? initial;
  const validate = (value = text) => {
    const message = check(value);
    setError(message);
    return message;
  };
  return { text, isTyped: typed !== undefined, setText, error, validate, input, focus: () => input.current?.focus() };
}
