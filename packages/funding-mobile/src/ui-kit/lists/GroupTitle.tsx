/*
 * Draws a title that screen readers announce as a header, or nothing for a missing or empty one.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';

export const GroupTitle = ({ title }: { title: string | undefined }) =>
  title ? (
    <Text accessibilityRole="header" tone="neutral" type="label2">
      {title}
    </Text>
  ) : null;
