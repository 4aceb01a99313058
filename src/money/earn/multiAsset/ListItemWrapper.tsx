/*
 * Draws one row of a review, with a label on the left and its value on the right. Whether the row
 * can be pressed decides how the value looks.
 */
import { type Tone, vdsVariables } from '@frontend/design-system-core';
import { ListItem, Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';

interface ReviewRow {
  left: string;
  right: string;
  /** Of the right text. */
  tone?: Tone;
  /** Explains the right text. */
  onPress?: () => void;
}

/** The stack is dark in every theme. */
const UNDERLINE = vdsVariables['text-tooltip'].dark.color['border-neutral'];

/**
 * The same onPress serves the whole row and picks the underlined variant, so a value is underlined
 * exactly when pressing it does something. Without a tone, both variants fall back to primary.
 */
export const ListItemWrapper = ({ left, right, tone = 'primary', onPress }: ReviewRow) => (
  <ListItem onPress={onPress} verticalPaddingSize="sm">
    <ListItem.Left>
      <Text tone="neutral" type="body2">
        {left}
      </Text>
    </ListItem.Left>
    <ListItem.Right>
      {onPress ? (
        <TextTooltip textDecorationColor={UNDERLINE} tone={tone} type="label2">
          {right}
        </TextTooltip>
      ) : (
        <Text textAlign="right" tone={tone} type="label2">
          {right}
        </Text>
      )}
    </ListItem.Right>
  </ListItem>
);
