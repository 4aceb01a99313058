/*
 * Maps each product line's key to the label, picture and proportions that `Brand` hands to `Logo`.
 * `satisfies` checks each entry against the shape but keeps the literal keys, from which the name
 * type is derived.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * `Logo` gets the width from the ratio: at its default height of 24, `pro` is 24 × 4.85 = 116.4
 * wide.
 */
interface BrandLogo {
  /** What the picture reads. */
  label: string;
  source: ImageSourcePropType;
  /** Width divided by height. */
  aspectRatio: number;
}

/** The logos of the maker's product lines, each a black picture to be tinted. */
export const brandLogos = {
  consumer: { label: 'Vorlan', source: require('./logos/logo-consumer.webp'), aspectRatio: 1 },
  nft: { label: 'Vorlan NFT', source: require('./logos/logo-nft.webp'), aspectRatio: 5.02 },
  vorlan: { label: 'Vorlan', source: require('./logos/logo-vorlan.webp'), aspectRatio: 3.48 },
  pro: { label: 'Vorlan Pro', source: require('./logos/logo-pro.webp'), aspectRatio: 4.85 },
  wallet: {
    label: 'Vorlan Wallet',
    source: require('./logos/logo-wallet.webp'),
    aspectRatio: 5.88,
  },
  desktop: {
    label: 'Vorlan Desktop',
    source: require('./logos/logo-desktop.webp'),
    aspectRatio: 6.57,
  },
  custody: {
    label: 'Vorlan Custody',
    source: require('./logos/logo-custody.webp'),
    aspectRatio: 6.63,
  },
  institutions: {
    label: 'Vorlan Institutions',
    source: require('./logos/logo-institutions.webp'),
    aspectRatio: 7.72,
  },
  otc: { label: 'Vorlan OTC', source: require('./logos/logo-otc.webp'), aspectRatio: 5.19 },
  ascendo: { label: 'Ascendo', source: require('./logos/logo-ascendo.webp'), aspectRatio: 4.32 },
} satisfies Record<string, BrandLogo>;

/**
 * Follows the keys above, so a new entry is at once a valid `name`, and removing one turns its
 * uses into type errors.
 */
export type BrandName = keyof typeof brandLogos;
