/*
 * Supplies the parts of a message: a title, a body, an icon and a picture. Each wraps a more
 * general component and fixes the look that messages share, leaving the content to the caller.
 */
import { isPro } from '@frontend/design-system-core';
import type { IllustrationImage } from '@frontend/design-system-mobile-illustrations';
import type { ReactNode } from 'react';
import { CircleIcon, type CircleIconProps } from '../CircleIcon';
import { IllustrationPicture } from '../Illustration';
import { Layout } from '../Layout';
import { Text, type TextProps } from '../Text';

export const InfoContentTitle = ({
  title,
  ...textProps
}: { title: ReactNode } & Pick<TextProps, 'spacingTop' | 'textAlign'>) => (
  <Text {...textProps} accessibilityRole="header" type={isPro ? 'editorial3' : 'heading3'}>
    {title}
  </Text>
);

export const InfoContentBody = ({
  body,
  textAlign,
}: { body: ReactNode } & Pick<TextProps, 'textAlign'>) => (
  <Text spacingTop={2} textAlign={textAlign} tone="neutral" type="body1">
    {body}
  </Text>
);

export const InfoContentIcon = ({ size = 'xl', ...props }: Omit<CircleIconProps, 'emphasis'>) => (
  <CircleIcon {...props} emphasis="low" size={size} />
);

const ILLUSTRATION_SIDES = { sm: 116, md: 198, lg: 294 };

export interface InfoContentIllustrationProps {
  image: IllustrationImage;
  /** "wide" fills the row, in the shape of `aspectRatio`. */
  size?: keyof typeof ILLUSTRATION_SIDES | 'wide';
  /**
   * Read only for "wide"; the named sizes are squares and ignore it.
   */
  aspectRatio?: number;
}

/**
 * Stretching the row gives it the full width even where the parent centres its children, and
 * `flex: 1` then lets the picture fill that row. The height follows from the shape: 300 wide with
 * an `aspectRatio` of 2 is 150 high.
 */
export const InfoContentIllustration = ({
  image,
  size = 'sm',
  aspectRatio,
}: InfoContentIllustrationProps) => (
  <Layout horizontal alignSelf={size === 'wide' ? 'stretch' : undefined}>
    <IllustrationPicture
      image={image}
      style={
        size === 'wide'
          ? { flex: 1, aspectRatio }
          : { width: ILLUSTRATION_SIDES[size], height: ILLUSTRATION_SIDES[size] }
      }
    />
  </Layout>
);
