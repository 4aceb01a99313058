/*
 * Draws a card's title in a given type style, with room for a line height of its own and a writing
 * direction that follows the app's.
 */
import {
  getFoundationalComponent,
  isRightToLeft,
  type TextType,
  useTextColor,
  useTypeStyle,
} from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface FeaturedTitleTextProps
  extends Pick<TextProps, 'maxWidth' | 'numberOfLines' | 'textAlign'> {
  children: ReactNode;
  type: TextType;
  lineHeight?: number;
}

/**
 * Made once for the module, so that renders share one component type and React does not remount
 * the title.
 */
const FoundationText = getFoundationalComponent(Text);

/**
 * Without `lineHeight` the type style's own value stands: default cards pass 26, compact ones pass
 * none.
 */
export function FeaturedTitleText({ type, lineHeight, ...text }: FeaturedTitleTextProps) {
  const font = useTypeStyle(type);
  return (
    <FoundationText
      {...text}
      color={useTextColor({ tone: 'primary' })}
      dangerous_typeStyle={{
        ...font,
        lineHeight: lineHeight ?? font.lineHeight,
        writingDirection: isRightToLeft() ? 'rtl' : 'auto',
      }}
    />
  );
}
