import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { isSameSite } from './allowedPages';
import type { SupportWebviewProps } from './supportWebviewProps';

const FRAME = { flex: 1, width: '100%', border: 0 };

/** The steps inside a frame are the browser's own, and its back button takes them back. */
export function SupportCenterWebview({ url, title, onMessage, ref }: SupportWebviewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ goBack() {} }), []);
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromFrame = source !== null && source === frame.current?.contentWindow;
    if (isFromFrame && isSameSite(origin, url) && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return (
    <iframe
      ref={frame}
      sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
      src={url}
      style={FRAME}
      title={title}
    />
  );
}
