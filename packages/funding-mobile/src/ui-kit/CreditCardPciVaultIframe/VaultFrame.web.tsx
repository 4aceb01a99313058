/*
 * The web's counterpart, an iframe that passes on text from the vault's origin. It leaves
 * `onError` unused, so a failed page shows by the form's silence until the time limit.
 */
import { useFrameMessages } from '@frontend/hooks';
import type { VaultFrameProps } from './vaultFrameProps';

const FRAME = { width: '100%', height: '100%', border: 0 };

export function VaultFrame({ src, title, onLoad, onMessage }: VaultFrameProps) {
  const frame = useFrameMessages(({ origin, data }) => {
    if (origin === new URL(src).origin && typeof data === 'string') onMessage(data);
  });
  return (
    <iframe
      ref={frame}
      onLoad={onLoad}
      referrerPolicy="origin"
      sandbox="allow-scripts allow-forms allow-same-origin"
      src={src}
      style={FRAME}
      title={title}
    />
  );
}
