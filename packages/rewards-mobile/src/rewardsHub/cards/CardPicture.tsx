/*
 * Picks the one picture a card shows and draws it at the size the card asks for.
 */
import { Foundation } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { Illustration } from '@frontend/design-system-ui-kit-mobile';
import { FadeInImage } from '../../components';

export interface CardPictureProps {
  /** The editors' picture wins over the drawing. */
  imageURL?: string;
  /**
   * Used only without an image URL; with neither, nothing is drawn.
   */
  illustration?: IllustrationSource;
}

export function CardPicture({ imageURL, illustration, size }: CardPictureProps & { size: number }) {
  if (imageURL) {
    // The image is forced into a square, whereas the drawing below is given only its width.
    const style = { width: size, height: size, borderRadius: Foundation.borderRadius[3] };
    return <FadeInImage style={style} url={imageURL} />;
  }
  return illustration && <Illustration source={illustration} width={size} />;
}
