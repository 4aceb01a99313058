import { TextThemeProvider, type TextType } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { Operation } from '@frontend/kyc-flows';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { useGenerateHandleOperationFunction, useHandleOperation } from '../actions/operations';
import { pickSpacing } from '../attributes';
import { InterpolatedTrans } from './interpolated';
import { sanitizei18nKey } from './textKeys';

export interface SchemaTextProps extends Omit<TextProps, 'children'> {
  i18nKey?: string;
  context?: object;
  operation?: Operation;
}

const isTitle = (type: TextType) => /^(heading[1-4]|editorial)/.test(type);

const INLINE_TYPES: Partial<Record<TextType, TextType>> = { body1: 'label1', body2: 'label2' };

/** A text of the server's own may have `<strong>` parts. Anything else, such as a key, stays as it is. */
export function getInlineComponents(
  text: string,
  _context: object | undefined,
  { type }: { type: TextType },
) {
  const parts = text.split(/<strong>(.*?)<\/strong>/s);
  if (parts.length === 1) return text;
  return parts.map((part, place) =>
    place % 2 === 0 ? (
      part
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text never move
      <Text key={place} tone="primary" type={type}>
        {part}
      </Text>
    ),
  );
}

export function SchemaText(props: SchemaTextProps) {
  const {
    i18nKey = '',
    type = 'body1',
    tone,
    textAlign,
    flexShrink = 1,
    context,
    operation,
  } = props;
  const onPress = useHandleOperation(useGenerateHandleOperationFunction(), operation);
  if (!i18nKey) return null;
  const sanitized = sanitizei18nKey(i18nKey);
  const key = loadedTexts.exists(sanitized) ? sanitized : i18nKey;
  const content = getInlineComponents(key, context, { type: INLINE_TYPES[type] ?? type });
  return (
    <Text
      {...pickSpacing(props)}
      {...{ flexShrink, onPress, textAlign, tone, type }}
      accessibilityRole={isTitle(type) ? 'header' : undefined}
    >
      {typeof content === 'string' ? (
        <InterpolatedTrans context={context} i18nKey={content} type={type} />
      ) : (
        content
      )}
    </Text>
  );
}

/** A layout's titles have the brand's face, whichever type they name, as on the app's other forms. */
export function SchemaLayoutText(props: SchemaTextProps) {
  if (!isTitle(props.type ?? 'body1')) return <SchemaText {...props} />;
  return (
    <TextThemeProvider theme="trade-fe">
      <SchemaText {...props} />
    </TextThemeProvider>
  );
}

/** The kit draws no gradients in type, so it stands out by the brand's colour. */
export const SchemaGradientText = (props: SchemaTextProps) => (
  <SchemaLayoutText tone="brand" {...props} />
);
