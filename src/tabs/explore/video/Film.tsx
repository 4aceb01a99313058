import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import type { FilmProps } from './filmProps';

const PROGRESS_INTERVAL_S = 0.25;

/** A film that its host controls. */
export function Film({
  uri,
  isPlaying,
  isMuted = false,
  loop = false,
  fit = 'cover',
  style,
  ...events
}: FilmProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL_S;
    // One that never ends would never let the phone lock itself.
    created.keepScreenOnWhilePlaying = !loop;
  });
  const onProgress = useEffectEvent((time: number) =>
    events.onProgress?.(player.duration ? time / player.duration : 0),
  );
  const onEnd = useEffectEvent(() => events.onEnd?.());
  const onFail = useEffectEvent(() => events.onFail?.());

  useEffect(() => {
    const subscriptions = [
      player.addListener('timeUpdate', ({ currentTime }) => onProgress(currentTime)),
      player.addListener('playToEnd', onEnd),
      player.addListener('statusChange', ({ status }) => status === 'error' && onFail()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);
  useEffect(() => {
    player.muted = isMuted;
    player.loop = loop;
  }, [player, isMuted, loop]);
  useEffect(() => {
    if (!isPlaying) return player.pause();
    if (player.duration && player.currentTime >= player.duration) player.replay();
    player.play();
  }, [player, isPlaying]);

  return (
    <VideoView
      contentFit={fit}
      nativeControls={false}
      onFirstFrameRender={events.onReady}
      player={player}
      style={style}
    />
  );
}
