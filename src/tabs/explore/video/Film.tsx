/*
 * Shows a film through a native player that it creates and releases itself. One effect owns the
 * player and replaces it when the address changes; the others apply the settings and the play
 * state once the player is in the state, and again for each new player.
 */
import { createVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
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
  const [player, setPlayer] = useState<VideoPlayer>();
  // An effect event sees the latest callback of the host without making the player depend on it.
  // 15 of 60 seconds gives 0.25, and an unknown duration gives 0 instead of a division by zero.
  const onProgress = useEffectEvent((time: number) =>
    events.onProgress?.(player?.duration ? time / player.duration : 0),
  );
  const onEnd = useEffectEvent(() => events.onEnd?.());
  const onFail = useEffectEvent(() => events.onFail?.());

  // The library's own hook ends its player for good when a tab is hidden, which also cleans up.
  useEffect(() => {
    const created = createVideoPlayer(uri);
    created.timeUpdateEventInterval = PROGRESS_INTERVAL_S;
    const subscriptions = [
      created.addListener('timeUpdate', ({ currentTime }) => onProgress(currentTime)),
      created.addListener('playToEnd', onEnd),
      created.addListener('statusChange', ({ status }) => status === 'error' && onFail()),
    ];
    setPlayer(created);
    // The listeners go first and the player leaves the state before it is released, because a
    // released player can't be used any more.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      setPlayer(undefined);
      created.release();
    };
  }, [uri]);
  useEffect(() => {
    if (!player) return;
    player.muted = isMuted;
    player.loop = loop;
    // One that never ends would never let the phone lock itself.
    player.keepScreenOnWhilePlaying = !loop;
  }, [player, isMuted, loop]);
  useEffect(() => {
    if (!player) return;
    if (!isPlaying) return player.pause();
    // A film that stands at its end, say at 30 of 30 seconds, has to go back to the start before
    // it can play again.
    if (player.duration && player.currentTime >= player.duration) player.replay();
    player.play();
  }, [player, isPlaying]);

  if (!player) return null;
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
