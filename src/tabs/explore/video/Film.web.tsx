import { type CSSProperties, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { FilmProps } from './filmProps';

/** A film that its host controls. */
export function Film({
  uri,
  isPlaying,
  isMuted = false,
  loop = false,
  fit = 'cover',
  style,
  onReady,
  onProgress,
  onEnd,
  onFail,
}: FilmProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const film = video.current;
    if (!film || !isPlaying) return;
    // Rejects when a pause comes first, and where the browser lets no sound start by itself.
    film.play().catch(() => undefined);
    // A tab that is hidden would go on playing.
    return () => film.pause();
  }, [isPlaying]);
  return (
    <video
      aria-hidden
      loop={loop}
      muted={isMuted}
      onEnded={onEnd}
      onError={onFail}
      onLoadedData={onReady}
      onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
        onProgress?.(duration ? currentTime / duration : 0)
      }
      playsInline
      preload="auto"
      ref={video}
      src={uri}
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: fit }}
    />
  );
}
