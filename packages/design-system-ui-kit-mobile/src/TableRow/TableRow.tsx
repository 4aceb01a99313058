import { Foundation, useIsDense } from '@frontend/design-system-core';
import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Badge, type BadgeProps } from '../Badge';
import { MIN_TOUCH_TARGET } from '../primitives';
import { Text, type TextProps } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';

export interface TableRowProps
  extends Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'onPress' | 'testID'> {
  children?: ReactNode;
}

/** Half of what a line of text leaves of the row's height. */
const PADDING = Foundation.spacing[4];

function MaybeTouchable({ onPress, ...props }: TableRowProps & Pick<TouchableProps, 'style'>) {
  return onPress ? <Touchable {...props} onPress={onPress} /> : <View {...props} />;
}

const Row = (props: TableRowProps) => (
  <MaybeTouchable {...props} style={[styles.row, useIsDense() && denseStyles.row]} />
);

function LeftCell({ icon, children }: { icon?: ReactNode; children?: ReactNode }) {
  // In large letters an amount needs half of the row, or it breaks within its figures.
  const { fontScale } = useWindowDimensions();
  return (
    <View
      style={[
        styles.leftCell,
        { maxWidth: fontScale > 1.2 ? '50%' : '60%' },
        useIsDense() && denseStyles.cell,
      ]}
    >
      <View style={styles.leftContent}>{children}</View>
      {icon}
    </View>
  );
}

/** A long address may break anywhere, but an amount never, not even from its sign. */
const isAmount = (value: ReactNode) =>
  typeof value === 'string' && /^(?=.*\d)[^ ]{1,20}$/.test(value);

const holdsAmount = (cell: ReactNode) =>
  Children.toArray(cell).some(
    (child) => isValidElement<TableRowProps>(child) && isAmount(child.props.children),
  );

/** Takes what the label leaves, but an amount takes its own width, and the label the rest. */
const RightCell = ({
  iconStart,
  children,
  ...props
}: TableRowProps & { iconStart?: ReactNode }) => (
  <MaybeTouchable
    {...props}
    style={[
      styles.rightCell,
      holdsAmount(children) && styles.amount,
      useIsDense() && denseStyles.cell,
    ]}
  >
    {iconStart}
    <View style={styles.rightContent}>{children}</View>
  </MaybeTouchable>
);

const LeftLabel = (props: TextProps) => <Text tone="neutral" type="body2" {...props} />;

const SecondaryText = (props: TextProps) => <Text tone="neutral" type="body2" {...props} />;

/** With an `ellipsizeMode` it keeps to one line; otherwise a long value wraps. */
const PrimaryText = (props: TextProps) => (
  <Text
    maxWidth="100%"
    numberOfLines={props.ellipsizeMode && 1}
    textAlign="right"
    type="value2"
    {...props}
  />
);

const RowBadge = (props: BadgeProps) => <Badge alignSelf="end" size="sm" {...props} />;

/** The plainest row. Without a value there is none. */
const Fact = ({ label, value }: { label: string; value: string | undefined }) =>
  value === undefined ? null : (
    <Row>
      <LeftCell>
        <LeftLabel>{label}</LeftLabel>
      </LeftCell>
      <RightCell>
        <PrimaryText>{value}</PrimaryText>
      </RightCell>
    </Row>
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Foundation.spacing[5],
    minHeight: MIN_TOUCH_TARGET,
  },
  leftCell: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    flexShrink: 1,
    gap: Foundation.spacing[2],
    paddingVertical: PADDING,
  },
  leftContent: { flexShrink: 1 },
  rightCell: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Foundation.spacing[3],
    paddingVertical: PADDING,
  },
  amount: { flexShrink: 0, flexBasis: 'auto', maxWidth: '70%' },
  rightContent: { flexShrink: 1, alignItems: 'flex-end' },
});

const denseStyles = StyleSheet.create({
  row: { minHeight: MIN_TOUCH_TARGET - PADDING },
  cell: { paddingVertical: PADDING / 2 },
});

/** A label and its value, in a receipt or a summary. */
export const TableRow = Object.assign(Row, {
  LeftCell,
  RightCell,
  LeftLabel,
  PrimaryText,
  SecondaryText,
  Badge: RowBadge,
  Fact,
});
