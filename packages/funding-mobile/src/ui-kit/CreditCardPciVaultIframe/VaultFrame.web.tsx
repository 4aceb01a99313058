import { useEffect, useEffectEvent, useRef } from 'react';
import type { VaultFrameProps } from './vaultFrameProps';

const FRAME = { width: '100%', height: '100%', border: 0 };

/** Any window can post to this one, so a message counts only from the frame, and from the vault. */
export function VaultFrame({ src, title, onMessage }: VaultFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromVault =
      source !== null && source === frame.current?.contentWindow && origin === new URL(src).origin;
    if (isFromVault && typeof data === 'string') onMessage(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      referrerPolicy="origin"
      sandbox="allow-scripts allow-forms allow-same-origin"
      src={src}
      style={FRAME}
      title={title}
    />
  );
}
