/*
 * Draws grey shapes of a picture, a title and a line of text in the middle of the screen while a
 * film loads. The layer fades in as a whole, and each shape inside it follows with a delay of its
 * own.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

const FADE_MS = 300;

/**
 * The delay counts from mounting, not from the end of the shape before. With 100, 200 and 300 ms
 * and a fade of 300 ms the shapes overlap, and the last is fully there after 600 ms.
 */
const Late = ({ delay, children }: { delay: number; children: ReactNode }) => (
  <Animated.View entering={FadeIn.duration(FADE_MS).delay(delay)}>{children}</Animated.View>
);

/** Stands over the screen until the video has its first frame. */
export const VideoLoader = () => (
  <Animated.View
    entering={FadeIn.duration(FADE_MS)}
    style={[StyleSheet.absoluteFill, styles.layer]}
    testID="VideoLoader"
  >
    <Layout gap={6}>
      <Late delay={100}>
        <Skeleton style={styles.picture} />
      </Late>
      <Layout gap={3}>
        <Late delay={200}>
          <Skeleton style={styles.title} />
        </Late>
        <Late delay={300}>
          <Skeleton style={styles.line} />
        </Late>
      </Layout>
    </Layout>
  </Animated.View>
);

const { borderRadius, spacing } = Foundation;

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: 400, height: 300, maxWidth: '100%', borderRadius: borderRadius[7] },
  title: { width: 200, height: spacing[5], borderRadius: borderRadius[3] },
  line: { width: 160, height: spacing[4], borderRadius: borderRadius[3] },
});
