/*
 * Translates the SDK's text props into those of the design system. The struck-through line is
 * respelt, the golden gradient becomes one yellow, and a dashed underline that can be pressed
 * becomes a tooltip's trigger; other text passes through with its tone.
 */
import { Foundation, getFoundationalComponent } from '@frontend/design-system-core';
import { Text as DesignSystemText, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import type { KitTextProps } from '@frontend/funding-sdk';

/**
 * Takes a colour outright, where the ordinary text is given a tone.
 */
const FoundationText = getFoundationalComponent(DesignSystemText);

export function Text({ tone, textDecorationLine, textDecorationStyle, ...props }: KitTextProps) {
  const line = textDecorationLine === 'lineThrough' ? 'line-through' : textDecorationLine;
  if (tone === 'goldenGradient') {
    // One colour: a masked gradient can't stand inside a sentence, nor be drawn in a browser.
    return (
      <FoundationText {...props} color={Foundation.color.yellow[500]} textDecorationLine={line} />
    );
  }
  // Without onPress there is nothing to open, so such a text stays an ordinary underlined one.
  if (line === 'underline' && textDecorationStyle === 'dashed' && props.onPress) {
    return <TextTooltip {...props} tone={tone} />;
  }
  return <DesignSystemText {...props} textDecorationLine={line} tone={tone} />;
}
