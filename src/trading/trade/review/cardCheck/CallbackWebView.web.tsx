import { useFrameMessages } from '@frontend/hooks';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreenLoader } from '../../panels/TradeErrorPanel/FullScreenLoader';
import type { CallbackWebViewProps } from './callbackWebViewProps';

const FRAME = { flex: 1, width: '100%', border: 0, background: '#FFFFFF' };

/** The frame has an origin of its own: its page reaches neither the app nor its storage. */
export function CallbackWebView({ html, url, title, onMessage }: CallbackWebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  const frame = useFrameMessages(({ data }) => onMessage({ nativeEvent: { data: String(data) } }));

  return (
    <View style={styles.fill}>
      <iframe
        onLoad={() => setIsLoading(false)}
        ref={frame}
        sandbox="allow-scripts allow-forms"
        src={url}
        srcDoc={html}
        style={FRAME}
        title={title}
      />
      {isLoading && <FullScreenLoader style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
