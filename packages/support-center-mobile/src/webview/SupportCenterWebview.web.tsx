import { useFrameMessages } from '@frontend/hooks';
import { useImperativeHandle } from 'react';
import { isSameSite } from './allowedPages';
import type { SupportWebviewProps } from './supportWebviewProps';

const FRAME = { flex: 1, width: '100%', border: 0 };

/** The steps inside a frame are the browser's own, and its back button takes them back. */
export function SupportCenterWebview({ url, title, onMessage, ref }: SupportWebviewProps) {
  useImperativeHandle(ref, () => ({ goBack() {} }), []);
  const frame = useFrameMessages(({ origin, data }) => {
    if (isSameSite(origin, url) && typeof data === 'string') onMessage?.(data);
  });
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
