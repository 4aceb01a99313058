import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';

type Props = Pick<TextProps, 'children' | 'tone'>;

export const SuccessSheetTitle = (props: Props) => (
  <Text
    accessibilityRole="header"
    numberOfLines={4}
    textAlign="center"
    type="editorial2"
    {...props}
  />
);

export const SuccessSheetDescription = ({ tone = 'neutral', children }: Props) => (
  <Text numberOfLines={3} textAlign="center" tone={tone} type="body2">
    {children}
  </Text>
);

export const SuccessSheetActionTitle = (props: Props) => (
  <Text numberOfLines={2} type="label2" {...props} />
);

export const SuccessSheetActionDescription = ({ tone = 'neutral', children }: Props) => (
  <Text numberOfLines={2} tone={tone} type="body3">
    {children}
  </Text>
);
