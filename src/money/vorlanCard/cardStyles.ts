import { defineStoredValue } from '@frontend/storage';

/** How a card may look, by the name that the selector gives. */
export const CARD_STYLES = {
  CORAL: { colors: ['#ff8a70', '#c8324b'], ink: '#ffffff' },
  VIOLET: { colors: ['#855bfb', '#3b1a9e'], ink: '#ffffff' },
  GRAPHITE: { colors: ['#5a5f6e', '#17181d'], ink: '#ffffff' },
} as const;

export type CardStyle = keyof typeof CARD_STYLES;

const isCardStyle = (name: unknown): name is CardStyle => Object.hasOwn(CARD_STYLES, String(name));

/** The customer's choice, which only this device knows. */
export const chosenStyle = defineStoredValue<CardStyle>('vorlan-card-style', {
  default: 'CORAL',
  owner: 'customer',
  schema: { parse: (stored) => (isCardStyle(stored) ? stored : 'CORAL') },
});

/** The backend makes one design; the chosen style is the app's own. */
export const mapVorlanCardStyleToApiVariant = (_style: CardStyle): string => 'coral';
