/*
 * Shows the card styles as a row of round gradient swatches that act as one radio group. It keeps
 * no selection of its own: a press only reports the style, and the ring moves once the parent
 * passes that style back in.
 */
import { useTextColor } from '@frontend/design-system-core';
import { GradientView, Layout, rovingKeys, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { CARD_STYLES, type CardStyle } from '../cardStyles';
import { useTranslation } from '../texts';

/**
 * The cast restores the union that Object.keys widens to string[]; swatches appear in the key
 * order of CARD_STYLES.
 */
const NAMES = Object.keys(CARD_STYLES) as CardStyle[];

interface VorlanCardStyleSelectorProps {
  selectedStyle: CardStyle;
  onSelect: (style: CardStyle) => void;
}

export function VorlanCardStyleSelector({ selectedStyle, onSelect }: VorlanCardStyleSelectorProps) {
  const { t } = useTranslation();
  const ring = useTextColor({ tone: 'primary' });
  return (
    <Layout
      accessibilityLabel={t('VORLAN_CARD.STYLE.NAME')}
      alignSelf="end"
      gap={2}
      horizontal
      role="radiogroup"
      {...rovingKeys('radio')}
    >
      {NAMES.map((name) => (
        <Touchable
          accessibilityLabel={t(`VORLAN_CARD.STYLE.${name}`)}
          accessibilityRole="radio"
          accessibilityState={{ checked: name === selectedStyle }}
          key={name}
          onPress={() => onSelect(name)}
          style={[styles.choice, { borderColor: name === selectedStyle ? ring : 'transparent' }]}
        >
          <GradientView colors={CARD_STYLES[name].colors} style={styles.swatch} />
        </Touchable>
      ))}
    </Layout>
  );
}

/**
 * A 2-point border on each side of the 44-point choice leaves 40, so a gap of 4 points surrounds
 * the 32-point swatch.
 */
const styles = StyleSheet.create({
  choice: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 2,
  },
  swatch: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
});
