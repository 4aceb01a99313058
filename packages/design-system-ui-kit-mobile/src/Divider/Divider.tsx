import { type SpacingProps, type TextType, useSpacingStyle } from '@frontend/design-system-core';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '../Text';
import { DashedLine } from './DashedLine';
import { useDividerStyle } from './useDividerStyle';

export interface DividerProps extends SpacingProps, Pick<ViewProps, 'testID'> {
  dashed?: boolean;
  /** A rule between the items of a row, as high as the row. */
  vertical?: boolean;
  /** Stands in the middle of the line. */
  label?: string;
  labelType?: TextType;
}

export function Divider(props: DividerProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { dashed = false, vertical = false, label, labelType = 'body3', testID } = restProps;
  const { backgroundColor, labelMargin } = useDividerStyle();

  if (vertical) {
    return <View testID={testID} style={[styles.vertical, { backgroundColor }, spacingStyle]} />;
  }
  const line = (
    <View style={styles.line}>
      {dashed ? (
        <DashedLine color={backgroundColor} />
      ) : (
        <View style={[styles.solid, { backgroundColor }]} />
      )}
    </View>
  );
  return (
    <View testID={testID} style={[styles.row, label && { gap: labelMargin }, spacingStyle]}>
      {line}
      {label && (
        <>
          <Text type={labelType} tone="neutral" flexShrink={1} textAlign="center">
            {label}
          </Text>
          {line}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  vertical: { width: 1, alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, minWidth: 16 },
  solid: { height: 1 },
});
