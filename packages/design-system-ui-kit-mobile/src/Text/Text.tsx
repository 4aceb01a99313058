/*
 * Draws text through two fronts over one base. ThemedText turns a type and tone into a font and
 * colour, FoundationText takes a colour as it is, and both hand the result to StyledText, which
 * builds the placeholder or the platform's text. The InsideText context tells nested texts that
 * they are runs, which decides what they inherit and whether a link is underlined.
 */
import {
  createComponentWithFoundation,
  type FoundationType,
  foundationTypeStyle,
  readColor,
  type SpacingProps,
  type TextType,
  type Tone,
  type TypeStyle,
  toneColorKey,
  typeStyle,
  useSpacingStyle,
  useTextThemeRaw,
  useTheme,
} from '@frontend/design-system-core';
import { createContext, type ReactNode, use } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import { HeardText, useIsTextHeard } from '../heard';
import { alignLines } from './alignLines';
import { cutInMiddle } from './cutInMiddle';
import { fitToWidth } from './fitToWidth';
import { pressableTextProps } from './pressableTextProps';
import { TextSkeleton } from './TextSkeleton';

/**
 * The style props a caller may set directly; font and colour come from the fronts.
 */
type TextStyleProps = Pick<
  TextStyle,
  | 'alignSelf'
  | 'flex'
  | 'flexGrow'
  | 'flexShrink'
  | 'maxWidth'
  | 'textAlign'
  | 'textDecorationLine'
  | 'textTransform'
  | 'transform'
>;

interface SharedTextProps
  extends SpacingProps,
    TextStyleProps,
    Omit<PlatformTextProps, 'role' | 'style'> {
  skeleton?: boolean;
  /** In layout points. */
  skeletonWidth?: number;
}

export interface TextProps extends SharedTextProps {
  /** "body1" unless given; a run inside another text keeps the font around it. */
  type?: TextType;
  /** "primary" unless given; a run inside another text keeps the colour around it. */
  tone?: Tone;
}

export interface FoundationTextProps extends SharedTextProps {
  color?: string;
  type?: TextType;
  foundationType?: FoundationType;
  /** Replaces the font. */
  dangerous_typeStyle?: TextStyle;
}

/** In layout points: the phone's text size setting enlarges no letters beyond it, or amounts break. */
const LARGEST_FONT_SIZE = 64;

/** Of a screen's title. In browsers, a heading in smaller letters stands below one of these. */
const TITLE = /^(editorial|heading[1-4])/;

/**
 * True below a text whose children include elements.
 */
const InsideText = createContext(false);

/**
 * True for strings, numbers, empty values and lists of them, such as ["$", 5]. One element
 * anywhere makes it false, and only then is the context provider needed.
 */
const isPlain = (children: ReactNode): boolean =>
  Array.isArray(children) ? children.every(isPlain) : typeof children !== 'object' || !children;

interface StyledTextProps extends SharedTextProps {
  color: string | undefined;
  /**
   * Undefined in a run that keeps the font around it.
   */
  font: TypeStyle | TextStyle | undefined;
}

function StyledText({ color, font, ...props }: StyledTextProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    alignSelf,
    flex,
    flexGrow,
    flexShrink,
    maxWidth,
    textAlign,
    textDecorationLine,
    textTransform,
    transform,
    skeleton,
    skeletonWidth,
    children,
    ...platformProps
  } = restProps;
  // Shared with the placeholder, so that it takes the same place in its parent as the text will.
  const layout = { alignSelf, flex, flexGrow, flexShrink, maxWidth, transform };

  const isHeard = useIsTextHeard(platformProps);
  // Hooks have to stay above this return. Only use, which React allows to be called conditionally,
  // may follow it.
  if (skeleton) {
    return (
      <TextSkeleton
        font={font}
        width={skeletonWidth}
        testID={props.testID}
        style={[layout, spacingStyle]}
      />
    );
  }
  // Colour alone doesn't tell a link from the words around it.
  const isLinkAmongWords = use(InsideText) && props.onPress;
  const isCutInMiddle = platformProps.ellipsizeMode === 'middle' && props.numberOfLines === 1;
  // Only a single string can be cut; children in several pieces pass unchanged. The result may be
  // an element, so isPlain below tests the original children.
  const plain = isCutInMiddle && typeof children === 'string' ? cutInMiddle(children) : children;
  const Element = isHeard ? HeardText : PlatformText;
  // The size limit is 64 divided by the font size and at least 1: a font of 16 may grow fourfold,
  // one of 80 not at all. It stands before the caller's props, which can replace it, while the
  // link and fitting props come after them.
  return (
    <Element
      maxFontSizeMultiplier={font?.fontSize && Math.max(1, LARGEST_FONT_SIZE / font.fontSize)}
      {...platformProps}
      {...pressableTextProps(platformProps)}
      {...fitToWidth(platformProps)}
      style={[
        font,
        {
          color,
          textAlign: alignLines(textAlign),
          textDecorationLine: textDecorationLine ?? (isLinkAmongWords ? 'underline' : undefined),
          textTransform,
        },
        layout,
        spacingStyle,
      ]}
    >
      {isPlain(children) ? plain : <InsideText value={true}>{children}</InsideText>}
    </Element>
  );
}

function ThemedText({ type, tone, ...props }: TextProps) {
  const theme = useTheme();
  const textTheme = useTextThemeRaw();
  const isRun = use(InsideText);
  // A text standing alone always gets a value, by default if need be. A run gets only what it was
  // given: with a type but no tone it sets its font and inherits its colour.
  const isOwn = (value: unknown) => value !== undefined || !isRun;
  // A header whose type is missing or below heading4, such as heading5, gets level 2. The caller's
  // props follow, so an aria-level of their own wins.
  return (
    <StyledText
      aria-level={props.accessibilityRole === 'header' && !TITLE.test(type ?? '') ? 2 : undefined}
      {...props}
      color={
        isOwn(tone) ? readColor('TYPE&ICONS', theme, toneColorKey(tone ?? 'primary')) : undefined
      }
      font={isOwn(type) ? typeStyle(type ?? 'body1', textTheme) : undefined}
    />
  );
}

/**
 * Doesn't ask whether it is a run: without a type it sets body1 even inside another text.
 */
function FoundationText({
  color,
  type = 'body1',
  foundationType,
  dangerous_typeStyle,
  ...props
}: FoundationTextProps) {
  const textTheme = useTextThemeRaw();
  // A foundationType wins over type, and dangerous_typeStyle over both.
  const tokenStyle = foundationType
    ? foundationTypeStyle(foundationType)
    : typeStyle(type, textTheme);
  return <StyledText {...props} color={color} font={dangerous_typeStyle ?? tokenStyle} />;
}

/** The one text element of every screen. */
export const Text = createComponentWithFoundation(ThemedText, FoundationText);
