import { useEffect, useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/**
 * For the frame that takes the ref, in a browser. Any window can post to this one, so only what
 * comes from that frame counts; where it may also have gone to another site, look at the origin.
 */
export function useFrameMessages(onMessage: (message: MessageEvent) => void) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useLatestCallback((message: MessageEvent) => {
    if (message.source && message.source === frame.current?.contentWindow) onMessage(message);
  });
  useEffect(() => {
    const listener = (message: MessageEvent) => receive(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [receive]);
  return frame;
}
