import { useEffect, useState } from 'react';
import { LOADING_MESSAGES } from './loadingMessages';

/** Before each change; the last one holds for all that follow. */
const DELAYS_MS = [3000, 2500, 2000, 2000, 1500];

/** Never the current one. */
export function getRandomMessageIndex(current: number): number {
  const others = LOADING_MESSAGES.map((_, index) => index).filter((index) => index !== current);
  return others[Math.floor(Math.random() * others.length)] ?? 0;
}

/** Which message to show while an answer is awaited: another every few seconds. */
export function useLoadingMessages(isActive: boolean): number {
  const [index, setIndex] = useState(() => getRandomMessageIndex(0));
  useEffect(() => {
    if (!isActive) return;
    let timer: ReturnType<typeof setTimeout>;
    const schedule = (step: number) => {
      timer = setTimeout(() => {
        setIndex(getRandomMessageIndex);
        schedule(step + 1);
      }, DELAYS_MS[step] ?? DELAYS_MS.at(-1));
    };
    setIndex(getRandomMessageIndex(-1));
    schedule(0);
    return () => clearTimeout(timer);
  }, [isActive]);
  return index;
}
