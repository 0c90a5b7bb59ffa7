import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export type RichTextFrameHandle = { send: (words: string) => void; takeFocus: () => void };
export type RichTextFrameProps = { page: string; onMessage: (words: string) => void; ref: Ref<RichTextFrameHandle> };

/** Holds the editor's page, which never goes anywhere else. A page that the system has ended starts again. */
export function RichTextFrame({ page, onMessage, ref }: RichTextFrameProps) {
  const view = useRef<WebView<object>>(null);
  const [run, setRun] = useState(0);
  const startAgain = () => setRun(run + 1);
  useImperativeHandle(ref, () => ({
    send: words => view.current?.injectJavaScript(`receive(${JSON.stringify(words)});true;`),
    // Without it Android moves the cursor but keeps the keyboard away.
    takeFocus: () => view.current?.requestFocus(),
  }));
  return (
    <WebView<object>
      key={run}
      ref={view}
      source={{ html: page }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      keyboardDisplayRequiresUserAction={false}
      hideKeyboardAccessoryView
      setSupportMultipleWindows={false}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      style={styles.page}
    />
  );
}

// Never fully opaque: see `WebPage`.
const styles = StyleSheet.create({ page: { flex: 1, opacity: 0.99, backgroundColor: 'transparent' } });
