import { type ReactNode, useId } from 'react';
import { Text } from '../Text';
import { FieldErrorId } from './fieldErrorId';

interface FieldErrorProps {
  text: string | undefined;
  /** The field that it speaks of, above it. Screen readers then tell the error with the field too. */
  children?: ReactNode;
}

/** Stands below a field, and is read out as it appears. */
export function FieldError({ text, children }: FieldErrorProps) {
  const id = useId();
  return (
    <>
      <FieldErrorId value={text ? id : undefined}>{children}</FieldErrorId>
      {text ? (
        <Text
          accessibilityRole="alert"
          nativeID={id}
          spacingBottom={3}
          spacingHorizontal={4}
          tone="negative"
          type="body3"
        >
          {text}
        </Text>
      ) : null}
    </>
  );
}
