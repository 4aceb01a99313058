/*
 * Makes image components for the two app logos from one factory.
 */
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

/**
 * The caller's props come last, so they can replace these defaults, as well as add the size that
 * `BixoAvatar` sets.
 */
const createAppIcon =
  (source: ImageSourcePropType, alt: string) => (props: Partial<ImageProps>) => (
    <Image source={source} alt={alt} resizeMode="contain" resizeMethod="scale" {...props} />
  );

export const VorlanTradeIcon = createAppIcon(require('./vorlan-trade.png'), 'Vorlan');
export const BixoIcon = createAppIcon(require('./bixo.png'), 'Bixo');
