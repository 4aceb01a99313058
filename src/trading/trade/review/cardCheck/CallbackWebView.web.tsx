import { useFrameMessages } from '@frontend/hooks';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreenLoader } from '../../panels/TradeErrorPanel/FullScreenLoader';
import type { CallbackWebViewProps } from './callbackWebViewProps';

const FRAME = { flex: 1, width: '100%', border: 0, background: '#FFFFFF' };

/** Turns into the text that it is sent: in a frame of just that text, the app's policy would hold. */
const PAGE_OF_TEXT = '/bankPage.html';

/** Banks need their cookies. Only a page of the app's own origin could reach its storage with them. */
const isForeign = (url: string) => new URL(url, location.href).origin !== location.origin;

export function CallbackWebView({ html, url, title, onMessage }: CallbackWebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  const frame = useFrameMessages(({ data }) =>
    onMessage?.({ nativeEvent: { data: String(data) } }),
  );
  const isWritten = useRef(url !== undefined);

  function onLoad() {
    if (isWritten.current) return setIsLoading(false);
    isWritten.current = true;
    // The text comes into a page without an origin. Only where it leads, as to the bank's own, has one.
    frame.current?.sandbox.add('allow-same-origin');
    frame.current?.contentWindow?.postMessage(html, '*');
  }

  const mayHaveOrigin = url !== undefined && isForeign(url);
  return (
    <View style={styles.fill}>
      <iframe
        onLoad={onLoad}
        ref={frame}
        sandbox={`allow-scripts allow-forms${mayHaveOrigin ? ' allow-same-origin' : ''}`}
        src={url ?? PAGE_OF_TEXT}
        style={FRAME}
        title={title}
      />
      {isLoading && <FullScreenLoader style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
