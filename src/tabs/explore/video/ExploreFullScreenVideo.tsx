/*
 * Plays one film over the whole screen, with controls, a progress bar and its words on top. The
 * outer screen keeps the mute and failure state, while Player keeps the stage and the progress.
 * Film reports its first frame, its end and its failure, and those events, together with presses
 * on the picture, move the stage. A failure replaces Player with a message, and a retry mounts a
 * new Player that starts again from 'loading' with no progress.
 */
import { ColorThemeProvider, Foundation } from '@frontend/design-system-core';
import { Close, Play, Repeat, SoundOff, SoundOn } from '@frontend/design-system-icons';
import {
  CircleIcon,
  FailureMessage,
  GradientView,
  IconButton,
  Layout,
  ProgressBar,
  Screen,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { transformImageSource } from '@frontend/explore-content';
import { useIsVisible } from '@frontend/hooks';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useTranslation } from '../featured/texts';
import { Film } from './Film';
import { VideoBackground } from './VideoBackground';
import { VideoLoader } from './VideoLoader';
import { VideoWords } from './VideoWords';

/**
 * The first frame turns 'loading' into 'playing', and the end of the film gives 'ended'. A press
 * turns 'loading' and 'playing' into 'paused', and turns 'paused' and 'ended' into 'playing'.
 */
type Stage = 'loading' | 'playing' | 'paused' | 'ended';

/** What a press on the picture does. */
const PRESSES = {
  loading: 'EXPLORE.VIDEO.PAUSE',
  playing: 'EXPLORE.VIDEO.PAUSE',
  paused: 'EXPLORE.VIDEO.PLAY',
  ended: 'EXPLORE.VIDEO.REPLAY',
} as const;

function Player({ isMuted, onFail }: { isMuted: boolean; onFail: () => void }) {
  const { t } = useTranslation();
  const { video, image } = useRouteParams<'ExploreFullScreenVideo'>();
  // Being hidden stops the film but leaves the stage alone, so a film that was playing goes on by
  // itself when the screen returns, and one that was paused stays paused.
  const isVisible = useIsVisible();
  const { bottom } = useSafeAreaInsets();
  const [stage, setStage] = useState<Stage>('loading');
  const [progress, setProgress] = useState(0);
  const still = transformImageSource(image);
  // Loading counts as running, so the film is told to play before its first frame is there. A
  // press during loading therefore pauses, and onReady keeps that choice because it only replaces
  // the stage 'loading'.
  const isRunning = stage === 'playing' || stage === 'loading';
  // The order of the siblings is the order of the layers: the still lies under the film, and the
  // loader, the press surface and the words lie over it. The surface fills the height that the
  // words leave free, so a press on the words doesn't pause the film.
  return (
    <>
      {stage === 'loading' && <VideoBackground source={still ? { uri: still } : undefined} />}
      <Film
        fit="contain"
        isMuted={isMuted}
        isPlaying={isRunning && isVisible}
        onEnd={() => setStage('ended')}
        onFail={onFail}
        onProgress={setProgress}
        onReady={() => setStage((last) => (last === 'loading' ? 'playing' : last))}
        style={styles.film}
        uri={video}
      />
      {stage === 'loading' && !still && <VideoLoader />}
      <Touchable
        accessibilityLabel={t(PRESSES[stage])}
        activeOpacity={1}
        onPress={() => setStage(isRunning ? 'paused' : 'playing')}
        style={styles.surface}
      >
        {!isRunning && (
          <CircleIcon emphasis="high" icon={stage === 'ended' ? Repeat : Play} size="xl" />
        )}
      </Touchable>
      <GradientView colors={SHADE} style={[styles.words, { paddingBottom: bottom + spacing[6] }]}>
        <Layout gap={5}>
          <VideoWords />
          <ProgressBar size="sm" tone="neutral" value={progress} />
        </Layout>
      </GradientView>
    </>
  );
}

/** A film of the explore tab, with its words and where it leads. */
export function ExploreFullScreenVideo() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { top } = useSafeAreaInsets();
  // Kept outside Player so that the choice survives a retry, which throws the state of Player
  // away.
  const [isMuted, setIsMuted] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <ColorThemeProvider theme="trade-dark">
      <Screen bottomPadding={false} hasSafeArea={false} testID="ExploreFullScreenVideo">
        <VideoBackground />
        {hasFailed ? (
          <Layout flex justify="center">
            <FailureMessage
              body={t('EXPLORE.VIDEO.FAILED_BODY')}
              onRetry={() => setHasFailed(false)}
              size="screen"
              title={t('EXPLORE.VIDEO.FAILED')}
            />
          </Layout>
        ) : (
          <Player isMuted={isMuted} onFail={() => setHasFailed(true)} />
        )}
        <Layout horizontal justify="between" style={[styles.bar, { top: top + spacing[5] }]}>
          <IconButton
            accessibilityLabel={t('EXPLORE.VIDEO.CLOSE')}
            emphasis="medium"
            icon={Close}
            onPress={navigation.goBack}
            tone="neutral"
          />
          {!hasFailed && (
            <IconButton
              accessibilityLabel={t(isMuted ? 'EXPLORE.VIDEO.UNMUTE' : 'EXPLORE.VIDEO.MUTE')}
              emphasis="medium"
              icon={isMuted ? SoundOff : SoundOn}
              onPress={() => setIsMuted(!isMuted)}
              tone="neutral"
            />
          )}
        </Layout>
      </Screen>
    </ColorThemeProvider>
  );
}

/**
 * Declared below the components that use them, which works because those read them only when they
 * render, after the whole module has run.
 */
const { color, spacing } = Foundation;
const SHADE = [color.black['opacity-4'], color.black['opacity-72']];

const styles = StyleSheet.create({
  film: { position: 'absolute', width: '100%', height: '100%' },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  words: { paddingTop: spacing[9], paddingHorizontal: spacing[5] },
  bar: { position: 'absolute', start: spacing[5], end: spacing[5] },
});
