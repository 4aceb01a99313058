/*
 * Draws rich text with the design system's text component and makes its links open on press. Each
 * render asks for the component set of its tone and types, which is built at the first request and
 * taken from a module-wide map afterwards.
 */
import { type PortableTextComponents, PortableText as RichText } from '@frontend/content-sdk';
import { isConsumer, type Tone } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { PortableTextProps, PortableTextTypes } from '@frontend/funding-sdk';
import { openAsHelpOr, openUrlIfPossible } from '@frontend/linking';

/**
 * Without an address the press does nothing; otherwise a help article opens as help, with
 * openUrlIfPossible as the fallback.
 */
export const getPortableTextLinkOnPress = (url: string | undefined) => async () => {
  if (url) await openAsHelpOr(openUrlIfPossible, url);
};

export const BODY_TYPE = isConsumer ? 'body1' : 'body2';
export const LABEL_TYPE = isConsumer ? 'label1' : 'label2';

// Kept, since new components would mount the whole text again at each render.
const componentSets = new Map<string, PortableTextComponents>();

export function createFundingPortableTextComponents({
  tone,
  normalTextType = BODY_TYPE,
  strongTextType = LABEL_TYPE,
  linkTextType = LABEL_TYPE,
}: PortableTextTypes & { tone?: Tone } = {}): PortableTextComponents {
  // The key must name every value that the components below close over, or one caller would get
  // the styles of another. In the consumer app the defaults without a tone give
  // '-body1-label1-label1'.
  const key = [tone, normalTextType, strongTextType, linkTextType].join('-');
  const components: PortableTextComponents = componentSets.get(key) ?? {
    block: { normal: (props) => <Text {...props} tone={tone} type={normalTextType} /> },
    marks: {
      strong: (props) => <Text {...props} tone={tone} type={strongTextType} />,
      link: ({ value, children }) => (
        <Text
          onPress={getPortableTextLinkOnPress(value.href)}
          textDecorationLine="underline"
          tone={tone}
          type={linkTextType}
        >
          {children}
        </Text>
      ),
    },
  };
  componentSets.set(key, components);
  return components;
}

export const FundingPortableTextComponents = createFundingPortableTextComponents();

export const PortableText = ({ portableText, ...types }: PortableTextProps) => (
  <RichText components={createFundingPortableTextComponents(types)} value={portableText} />
);
