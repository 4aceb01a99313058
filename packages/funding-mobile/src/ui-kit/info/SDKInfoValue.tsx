/*
 * Draws the value of an info item, whichever shape it has: a string, a ready node, a full text, a
 * countdown or a text with a tone of its own. SDKInfoValue tries the shapes in turn and gives them
 * all one look, except for the node, which is returned as it is.
 */
import type { TextType } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKInfoValue } from '@frontend/funding-sdk';
import { DurationRemaining } from './DurationRemaining';

/**
 * By itself this is a single line, cut with an ellipsis. The props come last, so a caller can undo
 * that.
 */
export const SDKInfoContentText = (props: TextProps) => (
  <Text ellipsizeMode="tail" maxWidth="100%" numberOfLines={1} textAlign="right" {...props} />
);

interface SDKInfoValueProps extends Pick<TextProps, 'textAlign'> {
  value: FundingSDKInfoValue | undefined;
  isLoading?: boolean;
  isSecondary?: boolean;
  type?: TextType;
}

/** A value wraps and is never cut: it may be an amount or an address about to be confirmed. */
export function SDKInfoValue({
  value,
  isLoading,
  isSecondary,
  type = isSecondary ? 'body2' : 'value2',
  textAlign = 'right',
}: SDKInfoValueProps) {
  const tone = isSecondary ? 'neutral' : 'primary';
  // The explicit undefined is needed: spread over the defaults of SDKInfoContentText, it lifts
  // their limit of one line. Without the field, long values would be cut.
  const look = { type, textAlign, tone, numberOfLines: undefined } as const;
  // This comes before the check for a missing value, so that the skeleton shows while there is
  // none yet.
  if (isLoading) return <SDKInfoContentText {...look} skeleton skeletonWidth={72} />;
  if (!value) return null;
  if (typeof value === 'string') return <SDKInfoContentText {...look}>{value}</SDKInfoContentText>;
  if ('jsxNode' in value) return value.jsxNode;
  if ('fullText' in value) {
    return <SDKInfoContentText {...look}>{value.fullText}</SDKInfoContentText>;
  }
  if ('countdownTill' in value) {
    return (
      <SDKInfoContentText {...look}>
        <DurationRemaining format={value.format} timestamp={value.countdownTill.getTime()} />
      </SDKInfoContentText>
    );
  }
  // An empty text draws nothing, and a tone given with the value wins over the usual one.
  return value.text ? (
    <SDKInfoContentText {...look} tone={value.tone ?? tone}>
      {value.text}
    </SDKInfoContentText>
  ) : null;
}
