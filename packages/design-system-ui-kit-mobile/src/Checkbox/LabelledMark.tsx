/*
 * Lays out a mark next to its label and description, and makes the whole row pressable if it gets
 * an `onPress`. The caller draws the mark as `children` and supplies fonts, colours and measures
 * in `look`. The same content goes into either a plain view or a `Touchable`, so both look alike.
 */
import {
  getFoundationalComponent,
  type SpacingProps,
  type TextType,
  useSpacingStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FirstLine, touchTargetStyle } from '../primitives';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';

/** What a checkbox and a radio button both take. */
export interface MarkProps
  extends SpacingProps,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'testID'> {
  selected: boolean;
  label?: string;
  description?: ReactNode;
  /** The weight of the label. */
  emphasis?: 'high' | 'low';
  size?: MarkSize;
  error?: boolean;
  disabled?: boolean;
}

export type MarkSize = 'sm' | 'md' | 'lg' | 'xl';

interface LabelledMarkProps
  extends Omit<MarkProps, 'emphasis' | 'size'>,
    Pick<TouchableProps, 'activeOpacity' | 'onPressedChange'> {
  role: 'checkbox' | 'radio';
  /**
   * Required though it may be undefined, so that each caller has to pass its handler on, even when
   * it has none.
   */
  onPress: (() => void) | undefined;
  look: {
    markSize: number;
    gap: number;
    labelType: TextType;
    labelColor: string;
    descriptionType: TextType;
    descriptionColor: string;
  };
  /** The box or the circle. */
  children: ReactNode;
}

const FoundationText = getFoundationalComponent(Text);

/** A mark and its texts as one target. Without `onPress` it only shows the state of its row. */
export function LabelledMark(props: LabelledMarkProps) {
  // The outer spacing is split off here and put back on the outermost element in both branches
  // below.
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { role, selected, label, description, error, look, onPress, children, ...touchableProps } =
    restProps;
  const { markSize, gap } = look;
  // An empty label without a description counts as no texts: the mark is then drawn bare, without
  // `FirstLine` or the text column.
  const hasTexts = Boolean(label || description);
  const rowStyle = [styles.row, { gap }, touchableProps.disabled && styles.disabled];
  const content = (
    <>
      {hasTexts ? (
        <FirstLine type={label ? look.labelType : look.descriptionType}>{children}</FirstLine>
      ) : (
        children
      )}
      {hasTexts && (
        <View style={styles.texts}>
          {label ? (
            <FoundationText color={look.labelColor} type={look.labelType}>
              {label}
            </FoundationText>
          ) : null}
          {typeof description === 'string' ? (
            <FoundationText color={look.descriptionColor} type={look.descriptionType}>
              {description}
            </FoundationText>
          ) : (
            description
          )}
        </View>
      )}
    </>
  );

  // This view gets no role, checked state or accessibility label, so the surrounding row has to
  // provide them. Only the test ID is passed on.
  if (!onPress) {
    return (
      <View style={[rowStyle, spacingStyle]} testID={touchableProps.testID}>
        {content}
      </View>
    );
  }
  // A bare mark is a square of `markSize`. With texts the width depends on the content, so it is
  // left undefined and only the height is given.
  const target = { width: hasTexts ? undefined : markSize, height: markSize };
  return (
    <Touchable
      {...touchableProps}
      accessibilityRole={role}
      accessibilityState={{ checked: selected }}
      aria-invalid={error || undefined}
      onPress={() => onPress()}
      style={[rowStyle, touchTargetStyle(spacingStyle, target)]}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1 },
  texts: { flexShrink: 1, gap: 2 },
  disabled: { opacity: 0.4 },
});
