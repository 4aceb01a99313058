/*
 * Lays out what surrounds an input: the title, the hint or error, and the gap to the next field.
 * It also lets code outside the field bring it into view. The provider of the context supplies a
 * name and a `reveal` callback, and the frame with that name calls back with its own view.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { FieldError, type GroupPosition, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { FieldSettings, SchemaFieldProps } from '@frontend/kyc-flows';
import { createContext, type ReactNode, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { pickSpacing } from '../attributes';
import { SchemaText } from '../texts/SchemaText';
import { getErrorText, getLabelKey, getTitleKey } from './fieldTexts';

export type FieldProps<Value = unknown> = SchemaFieldProps<Value> & SpacingProps;

/** The field that the customer is being sent to. A new request is a new object. */
export const RevealedFieldContext = createContext<
  { name: string; reveal: (view: View) => void } | undefined
>(undefined);

const POSITIONS = { top: 'first', bottom: 'last' } as const;

/**
 * An explicit `ui:groupPosition` wins. Otherwise `ui:position` is mapped, so `top` gives `first`,
 * and with neither set the result is undefined.
 */
export const getFieldPosition = (settings: FieldSettings): GroupPosition | undefined =>
  settings['ui:groupPosition'] ?? (settings['ui:position'] && POSITIONS[settings['ui:position']]);

type FieldFrameProps = Omit<FieldProps, 'onChange' | 'value'> & {
  /** For an input that has no room for its label. */
  hasLabelAbove?: boolean;
  children: ReactNode;
};

/** A field's title above its input, and its hint or error below. */
export function FieldFrame({ hasLabelAbove, children, ...props }: FieldFrameProps) {
  const { name, field, context } = props;
  const frame = useRef<View>(null);
  const request = use(RevealedFieldContext);
  // Runs again for a new request object even if the name is the same, so a field can be revealed
  // twice. The provider must therefore keep the object stable between renders.
  useEffect(() => {
    if (request?.name === name && frame.current) request.reveal(frame.current);
  }, [request, name]);

  const title = getTitleKey(props['ui:title']) ?? (hasLabelAbove ? getLabelKey(props) : undefined);
  const error = getErrorText(props);
  const position = getFieldPosition(props);
  // A field joined to the next one keeps a gap of 1 instead of 4, unless an error stands between
  // them. A `spacingBottom` returned by `pickSpacing` is spread later and overrides both.
  const isJoined = (position === 'first' || position === 'middle') && !error;
  return (
    <Layout gap={2} ref={frame} spacingBottom={isJoined ? 1 : 4} {...pickSpacing(props)}>
      <SchemaText context={context} i18nKey={title} spacingTop={2} type="label1" />
      <FieldError text={error}>{children}</FieldError>
      {!error && (
        <SchemaText
          context={context}
          i18nKey={field.description}
          spacingHorizontal={4}
          tone="neutral"
          type="body3"
        />
      )}
    </Layout>
  );
}
