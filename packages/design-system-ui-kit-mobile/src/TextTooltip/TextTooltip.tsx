import {
  getFoundationalComponent,
  type SpacingProps,
  type Tone,
  useSpacingStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../Divider';
import { touchTargetStyle, useIsPressed } from '../primitives';
import { Text, type TextProps } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';
import { useTextTooltipStyle } from './useTextTooltipStyle';

export interface TextTooltipProps
  extends SpacingProps,
    Pick<
      TextProps,
      'children' | 'numberOfLines' | 'skeleton' | 'skeletonWidth' | 'textAlign' | 'type'
    >,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'onPress' | 'testID'> {
  tone?: Tone;
  /** Of the underline, in place of the tone's. */
  textDecorationColor?: string;
}

/** In layout points: a label such as "Fee" still makes a whole touch target. */
const SHORTEST_LABEL = 20;

const FoundationText = getFoundationalComponent(Text);

/** A label whose dashed underline says that a press explains it. */
export function TextTooltip(props: TextTooltipProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    children,
    type = 'body2',
    tone = 'primary',
    numberOfLines,
    skeleton,
    skeletonWidth,
    textAlign,
    textDecorationColor,
    ...touchableProps
  } = restProps;
  const { borderColor, contentColor, hoverColor } = useTextTooltipStyle({ tone });
  const { isPressed, onPressedChange } = useIsPressed();
  const height = useTypeStyle(type).lineHeight;

  const label = (
    <View style={styles.label}>
      <FoundationText
        {...{ numberOfLines, skeleton, skeletonWidth, textAlign, type }}
        color={isPressed ? hoverColor : contentColor}
      >
        {children}
      </FoundationText>
      {!skeleton && (
        <View style={styles.underline}>
          <DashedLine color={textDecorationColor ?? borderColor} />
        </View>
      )}
    </View>
  );
  if (skeleton || !touchableProps.onPress) {
    return (
      <View style={[styles.row, spacingStyle]} testID={touchableProps.testID}>
        {label}
      </View>
    );
  }
  return (
    <Touchable
      {...touchableProps}
      activeOpacity={1}
      onPressedChange={onPressedChange}
      style={[styles.row, touchTargetStyle(spacingStyle, { width: SHORTEST_LABEL, height })]}
    >
      {label}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // A row keeps the underline as short as the text, however wide the parent is.
  row: { flexDirection: 'row', flexShrink: 1 },
  label: { flexShrink: 1 },
  underline: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
