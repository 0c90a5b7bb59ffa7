import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { editorFont } from './editorFont';
import { RichTextFrame, type RichTextFrameHandle } from './RichTextFrame';
import { richTextPage } from './richTextPage';

/** What can be done to the selected text, under the names that pages know. */
export type TextAction =
  'bold' | 'italic' | 'underline' | `justify${'Left' | 'Center' | 'Right' | 'Full'}` | `insert${'Unordered' | 'Ordered'}List`;

export type RichTextEditorHandle = {
  /** Puts the keyboard away. */
  blur: () => void;
  act: (action: TextAction) => void;
  /** What the page has told last. */
  known: () => string;
  /** What is written now. A text that was not changed comes back exactly as it was given. */
  read: () => Promise<string>;
};

/** Where formatted text is written: fills its place, scrolls by itself, and opens the keyboard once the screen has moved in. */
export function RichTextEditor({ initValue, label, placeholder = '', onFocus, onActive, ref }: RichTextEditorProps) {
  const frame = useRef<RichTextFrameHandle>(null);
  // Follows every letter, so that nothing is lost when the system ends the page.
  const text = useRef(initValue);
  const isReady = useRef(false);
  const readers = useRef<((html: string) => void)[]>([]);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tell = (name: string, detail?: unknown) => frame.current?.send(JSON.stringify([name, detail]));
  const answer = () => {
    for (const reader of readers.current.splice(0)) reader(text.current);
  };
  const hear = (words: string) => {
    const message: Message = JSON.parse(words);
    if (message.ready) {
      tell('open', { html: text.current, label, placeholder });
      isReady.current = true;
      // Without it the text is written in the system's letters.
      void editorFont().then(
        font => font && tell('font', font),
        () => {},
      );
      opening.current = setTimeout(() => {
        frame.current?.takeFocus();
        tell('focus');
      }, 550);
    }
    if (message.html !== undefined) text.current = message.html;
    if (message.focused !== undefined) onFocus?.(message.focused);
    if (message.active) onActive?.(message.active);
    if (message.given) answer();
  };

  useEffect(() => () => clearTimeout(opening.current), []);
  const blur = () => {
    clearTimeout(opening.current);
    tell('blur');
  };
  // With other screens the stack puts the keyboard away, but it does not know that of a web page.
  const isInFront = useIsFocused();
  const leave = useEffectEvent(blur);
  useEffect(() => {
    if (!isInFront) leave();
  }, [isInFront]);
  useImperativeHandle(ref, () => ({
    blur,
    act: action => tell('act', action),
    known: () => text.current,
    read: () =>
      new Promise(resolve => {
        clearTimeout(opening.current);
        readers.current.push(resolve);
        if (!isReady.current) return answer();
        tell('give');
        // A page that has just ended does not answer.
        setTimeout(answer, 1000);
      }),
  }));
  return <RichTextFrame ref={frame} page={richTextPage} onMessage={hear} />;
}
type RichTextEditorProps = {
  initValue: string;
  label: string;
  placeholder?: string;
  onFocus?: (isFocused: boolean) => void;
  /** What is on at the cursor */
  onActive?: (actions: TextAction[]) => void;
  ref: Ref<RichTextEditorHandle>;
};
type Message = { ready?: true; html?: string; focused?: boolean; active?: TextAction[]; given?: true };
