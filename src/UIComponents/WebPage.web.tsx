import { type IframeHTMLAttributes, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from '#/services/utilities/links';
import type { WebPageProps } from './webPageModel';

// Gives a page written by the app the channel that it has on phones.
const channel = `<script>window.ReactNativeWebView = { postMessage: text => parent.postMessage({ fromPage: text }, '*') }</script>`;

/** The browser's twin: a frame, of which nothing but the end of loading is known. */
export function WebPage({ url, html, script, allow, loading, style, ref, ...events }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [run, setRun] = useState(0);
  const [isLoading, setLoading] = useState(true);
  useImperativeHandle(ref, () => ({
    goBack: () => {},
    goForward: () => {},
    reload: () => setRun(run + 1),
    run: code => runIn(frame.current, code),
    forget: () => {},
  }));
  const isShown = html !== undefined || (isWebAddress(url) && (allow?.(url ?? '') ?? true));

  const started = useEffectEvent(() => events.onLoadStart?.());
  useEffect(() => {
    if (isShown) started();
  }, [isShown]);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data?.fromPage === 'string') events.onMessage?.(data.fromPage);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const loaded = () => {
    if (script) runIn(frame.current, script);
    setLoading(false);
    events.onProgress?.(1);
    events.onHistory?.({ url: url ?? '', isShown: true, canGoBack: false, canGoForward: false });
    events.onLoadEnd?.();
  };
  const source: IframeHTMLAttributes<HTMLIFrameElement> = html === undefined ? { src: url } : { srcDoc: channel + html };
  return (
    <View style={[styles.page, style]}>
      {isShown && (
        <iframe
          key={run}
          ref={frame}
          title={url ?? 'Nội dung'}
          sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-presentation"
          allow="fullscreen; autoplay"
          onLoad={loaded}
          style={{ border: 0, width: '100%', height: '100%' }}
          {...source}
        />
      )}
      {isShown && isLoading && loading}
    </View>
  );
}

/** Pages of other hosts cannot be reached; those keep to themselves. */
function runIn(frame: HTMLIFrameElement | null, script: string) {
  try {
    const page = frame?.contentDocument;
    page?.body.appendChild(Object.assign(page.createElement('script'), { textContent: script }));
  } catch {
    // Another host.
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
