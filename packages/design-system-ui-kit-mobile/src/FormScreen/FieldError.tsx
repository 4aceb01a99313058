import { Text } from '../Text';

/** Stands below the field that it speaks of, and is read out as it appears. */
export const FieldError = ({ text }: { text: string | undefined }) =>
  text ? (
    <Text accessibilityRole="alert" spacingHorizontal={4} tone="negative" type="body3">
      {text}
    </Text>
  ) : null;
