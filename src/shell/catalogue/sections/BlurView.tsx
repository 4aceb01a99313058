/*
 * Lays a blurred panel over an illustration at each intensity, then once more with a dark tint in
 * a nested dark theme. That provider makes the text on the panel follow the dark theme whatever
 * the page is set to.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { Sparkles } from '@frontend/design-system-mobile-illustrations';
import { BlurView, Illustration, Text } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { Example } from '../Example';

/**
 * Being absolute, the panel adds nothing to the height of its parent. It starts at 60, halfway
 * across the picture of 120, and start rather than left lets it mirror with the direction.
 */
const panel = { position: 'absolute', start: 60, top: 30, padding: 16, borderRadius: 16 } as const;

export default function BlurViewSection() {
  return (
    <>
      {(['low', 'medium', 'high', 'xHigh', 80] as const).map((intensity) => (
        <Example key={intensity} title={String(intensity)}>
          <View>
            <Illustration source={Sparkles} width={120} />
            <BlurView intensity={intensity} style={panel}>
              <Text type="label1">Over a picture</Text>
            </BlurView>
          </View>
        </Example>
      ))}
      <Example title="Dark on every theme">
        <View>
          <Illustration source={Sparkles} width={120} />
          <ColorThemeProvider theme="trade-dark">
            <BlurView tint="dark" intensity="xHigh" style={panel}>
              <Text type="label1">Over a picture</Text>
            </BlurView>
          </ColorThemeProvider>
        </View>
      </Example>
    </>
  );
}
