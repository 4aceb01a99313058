/*
 * Draws the card as two stacked faces of equal size and puts on them the animated styles that
 * useCardMotion returns. That hook owns the movement and the style shown at the moment, so
 * colours, ink and label follow shownStyle, while selectedStyle may already be ahead during a
 * turn. The front carries the number, the holder and two layers of light; the back carries a
 * stripe and a line of text.
 */
import { Vorlan } from '@frontend/design-system-icons';
import { GradientView, IconSlot } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { CARD_STYLES, type CardStyle } from '../cardStyles';
import { FoundationText } from '../text';
import { useTranslation } from '../texts';
import { useCardholder } from '../useCardholder';
import { useCardMotion } from './useCardMotion';

/**
 * Width divided by height: a card 300 wide is about 189 high.
 */
const ASPECT_RATIO = 1.586;
/**
 * The ends are white with no alpha, so the light fades out without passing through a darker tone.
 */
const LIGHT = ['#ffffff00', '#ffffff', '#ffffff00'];

const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/**
 * Its style clips the children to the rounded corners, which the light layers rely on as they
 * slide past the edges.
 */
const Face = ({ cardStyle, children }: { cardStyle: CardStyle; children: ReactNode }) => (
  <GradientView {...DIAGONAL} colors={CARD_STYLES[cardStyle].colors} style={styles.face}>
    {children}
  </GradientView>
);

interface VorlanCardPreviewProps {
  selectedStyle: CardStyle;
  width: number;
  /** The order is under way. */
  isActivating?: boolean;
  /**
   * Without it four dots take the place of the digits, so the number keeps its two groups.
   */
  lastDigits?: string;
}

/** The card in three dimensions: it sways, turns with a finger, and turns over to change its style. */
export function VorlanCardPreview({
  selectedStyle,
  width,
  isActivating = false,
  lastDigits,
}: VorlanCardPreviewProps) {
  const { t } = useTranslation();
  const { shownStyle, gesture, ...motion } = useCardMotion({ selectedStyle, isActivating });
  const { ink } = CARD_STYLES[shownStyle];
  const number = `•••• ${lastDigits ?? '••••'}`;
  // Undefined until a pay tag is known; the front then shows an empty text in its place.
  const holder = useCardholder();
  const style = t(`VORLAN_CARD.STYLE.${shownStyle}`);
  // On the web, pan-y leaves vertical scrolling to the browser, so only sideways drags reach the
  // gesture. The frame is one accessible image with one label, so that a screen reader doesn't
  // read out the texts of both faces, one of which is hidden.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        accessibilityLabel={t('VORLAN_CARD.PREVIEW', { style })}
        accessibilityRole="image"
        accessible
        style={[{ width, height: width / ASPECT_RATIO }, motion.frameStyle]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, motion.frontStyle]}>
          <Face cardStyle={shownStyle}>
            <View style={styles.row}>
              <IconSlot color={ink} icon={Vorlan} size={32} />
              <FoundationText color={ink} semanticType="cardStatLabel">
                {t('VORLAN_CARD.VIRTUAL')}
              </FoundationText>
            </View>
            <View style={styles.chip} />
            <View style={styles.row}>
              <FoundationText color={ink} semanticType="cardStatValue">
                {number}
              </FoundationText>
              <FoundationText color={ink} numberOfLines={1} semanticType="cardStatLabel">
                {holder}
              </FoundationText>
            </View>
            <Animated.View style={[styles.light, motion.sheenStyle]}>
              <GradientView {...ACROSS} colors={LIGHT} style={StyleSheet.absoluteFill} />
            </Animated.View>
            <Animated.View style={[styles.band, motion.shimmerStyle]}>
              <GradientView {...ACROSS} colors={LIGHT} style={StyleSheet.absoluteFill} />
            </Animated.View>
          </Face>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, motion.backStyle]}>
          <Face cardStyle={shownStyle}>
            <View style={styles.stripe} />
            <FoundationText color={ink} semanticType="cardStatLabel">
              {t('VORLAN_CARD.BACK')}
            </FoundationText>
          </Face>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The stripe's margin of -20 cancels the padding of the face, so it runs from edge to edge. The
 * light starts centred, with 20% free on either side, and the sheen moves it from there.
 */
const styles = StyleSheet.create({
  face: {
    flex: 1,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: 20,
    borderRadius: 18,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: { width: 38, height: 28, borderRadius: 6, backgroundColor: '#ffffff59' },
  light: { position: 'absolute', top: 0, bottom: 0, left: '20%', width: '60%' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 110 },
  stripe: { height: 40, marginHorizontal: -20, backgroundColor: '#00000080' },
});
