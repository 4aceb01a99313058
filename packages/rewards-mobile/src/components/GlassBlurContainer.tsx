/*
 * Lays its children on a tinted glass container. `EnforceTheme` stands outermost, so that the
 * container and its top border take the dark theme as well as the children.
 */
import { Foundation } from '@frontend/design-system-core';
import { Container, GlassTopBorder, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnforceTheme } from './EnforceTheme';

/**
 * Shared by the tint and the top border, so that their corners match.
 */
const RADIUS = Foundation.borderRadius[5];

/** A darkened pane of glass, for what stands on a picture. */
export const GlassBlurContainer = ({ children }: { children: ReactNode }) => (
  <EnforceTheme dark>
    <Container paddingSize="none" variant="glass">
      <View style={styles.tint}>
        <Layout style={styles.content}>{children}</Layout>
      </View>
      <GlassTopBorder borderRadius={RADIUS} />
    </Container>
  </EnforceTheme>
);

const styles = StyleSheet.create({
  content: { width: '100%' },
  tint: {
    justifyContent: 'flex-end',
    borderRadius: RADIUS,
    backgroundColor: 'rgba(0, 0, 0, 0.72)',
  },
});
