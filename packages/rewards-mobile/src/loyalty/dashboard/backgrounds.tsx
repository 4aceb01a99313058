/*
 * Draws the decoration behind the loyalty screens: a picture, an illustration or an SVG glow,
 * placed absolutely and partly outside the edges of its parent. What gets rendered fills that
 * parent, is hidden from screen readers and lets touches through, so it can lie under real
 * content. The components take no props of their own; the theme, the nav bar height and the
 * measured width decide what varies.
 */
import { Foundation, readColor, useIsDarkTheme, useTheme } from '@frontend/design-system-core';
import { VipDepthPurple } from '@frontend/design-system-mobile-illustrations';
import { GradientView, Illustration, useNavBarHeight } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

const picture = require('./pictures/loyalty-background_600x600_light_dark.webp');

const { purple } = Foundation.color;

const INSET = 5;
const ABOVE_BAR_END = 20;

/**
 * The suffix is an alpha of zero, so the input has to be a six-digit hex colour: `#102030` becomes
 * `#10203000`.
 */
const clear = (color: string) => `${color}00`;

const Layer = ({ children }: { children: ReactNode }) => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
);

/** A disc of light that stands half above the screen. */
export function LoyaltyScreenBackground() {
  // Stays 0 until the first layout reports a width, so the picture has no size on the first
  // render.
  const [width, setWidth] = useState(0);
  const isDark = useIsDarkTheme();
  // On the dark theme the lower 40% of the picture fades into this colour, so no hard edge shows
  // against the screen.
  const background = readColor('BG', useTheme(), 'main-bg');
  // Before layout the subtraction gives 0 - 10 = -10; the clamp keeps a negative size out of the
  // styles.
  const length = Math.max(0, width - 2 * INSET);
  // With a width of 390 the length is 380, and a nav bar height of 100 gives 100 - 20 - 190 =
  // -110. The centre then lies at 80, which is 20 less than the bar height whatever the width.
  const top = useNavBarHeight() - ABOVE_BAR_END - length / 2;
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      <View style={{ position: 'absolute', top, left: INSET, width: length, height: length }}>
        <Image resizeMode="cover" source={picture} style={{ width: length, height: length }} />
        {isDark && (
          <GradientView
            colors={[clear(background), background]}
            style={{ position: 'absolute', top: '60%', bottom: 0, left: 0, right: 0 }}
          />
        )}
      </View>
    </View>
  );
}

export const LoyaltyScreenVipBackground = () => (
  <Layer>
    <Illustration
      source={VipDepthPurple}
      style={{ position: 'absolute', top: -115, right: -110 }}
      width={380}
    />
  </Layer>
);

/** On the light theme the dashboard stands on its plain ground. */
export function LoyaltyDashboardGradient() {
  const isDark = useIsDarkTheme();
  if (!isDark) return null;
  return (
    <Layer>
      <Illustration
        source={VipDepthPurple}
        style={{ position: 'absolute', top: -210, alignSelf: 'center' }}
        width={420}
      />
    </Layer>
  );
}

/**
 * Size of the glow on screen, while its shapes use the 100-unit view box. A third of it, 80, hangs
 * over the top and right edges, which puts the centre 40 inside both.
 */
const HERO = 240;

/** Deep enough for the light controls that VIP customers have on it. */
export const LoyaltyDashboardVipHeroBackground = () => (
  <Layer>
    <Svg
      height={HERO}
      style={{ position: 'absolute', top: -HERO / 3, right: -HERO / 3 }}
      viewBox="0 0 100 100"
      width={HERO}
    >
      <Defs>
        <RadialGradient cx="50%" cy="50%" id="loyalty-vip" r="50%">
          <Stop offset={0} stopColor={purple[500]} />
          <Stop offset={0.45} stopColor={purple[500]} stopOpacity={0.85} />
          <Stop offset={1} stopColor={purple[500]} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect fill="url(#loyalty-vip)" height="100" width="100" />
    </Svg>
  </Layer>
);
