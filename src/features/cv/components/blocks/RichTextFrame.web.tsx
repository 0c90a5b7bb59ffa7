import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { RichTextFrameHandle, RichTextFrameProps } from './RichTextFrame';

export type { RichTextFrameHandle, RichTextFrameProps };

/** The browser's twin: a frame without an origin, so that its page reaches nothing of the app. */
export function RichTextFrame({ page, onMessage, ref }: RichTextFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    send: words => frame.current?.contentWindow?.postMessage(words, '*'),
    takeFocus: () => frame.current?.focus(),
  }));
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) onMessage(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return <iframe ref={frame} title="Trình soạn thảo" sandbox="allow-scripts" srcDoc={page} style={{ flex: 1, border: 0, width: '100%' }} />;
}
