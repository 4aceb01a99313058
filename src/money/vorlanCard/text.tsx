/*
 * Gives the card area a text component that knows a few semantic sizes besides the design system's
 * types. FoundationText turns a semantic name into a type style, and ThemedText looks up a colour
 * by tone before handing over to it. The exported Text joins both through the design system's
 * helper.
 */
import {
  createComponentWithFoundation,
  type FoundationType,
  getFoundationalComponent,
  type TextType,
  type Tone,
  typeStyle,
  useTextColor,
} from '@frontend/design-system-core';
import {
  type FoundationTextProps as BaseTextProps,
  Text as DesignSystemText,
} from '@frontend/design-system-ui-kit-mobile';

const BaseText = getFoundationalComponent(DesignSystemText);

export const semanticFont = {
  sheetTitle: typeStyle('editorial4', 'trade'),
  sheetSubtitle: typeStyle('body1', 'trade'),
  cardStatLabel: typeStyle('body4', 'trade'),
  cardStatValue: typeStyle('heading5', 'trade'),
};
export type SemanticType = keyof typeof semanticFont;

export const getSemanticTypeStyle = (type: SemanticType | undefined) => type && semanticFont[type];

interface FoundationTextProps extends Omit<BaseTextProps, 'dangerous_typeStyle'> {
  semanticType?: SemanticType;
  type?: TextType;
  foundationType?: FoundationType;
}

export function FoundationText({
  semanticType,
  type,
  foundationType,
  ...props
}: FoundationTextProps) {
  // A semantic type wins over type, and type over foundationType; with none of them nothing is
  // rendered.
  const font = getSemanticTypeStyle(semanticType);
  if (font) return <BaseText {...props} dangerous_typeStyle={font} />;
  if (type) return <BaseText {...props} type={type} />;
  return foundationType ? <BaseText {...props} foundationType={foundationType} /> : null;
}

interface TextProps extends Omit<FoundationTextProps, 'color' | 'foundationType'> {
  tone?: Tone;
}

function ThemedText({ tone = 'primary', type, semanticType, ...props }: TextProps) {
  const color = useTextColor({ tone });
  // Here type is asked first, so with both given the semantic type is dropped before
  // FoundationText sees it.
  if (type) return <FoundationText {...props} color={color} type={type} />;
  return semanticType ? (
    <FoundationText {...props} color={color} semanticType={semanticType} />
  ) : null;
}

/** The card area's text, in its own few sizes. */
export const Text = createComponentWithFoundation(ThemedText, FoundationText);
