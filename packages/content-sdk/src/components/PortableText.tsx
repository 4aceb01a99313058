import { Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { isAllowedContentLink } from '@frontend/linking';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { Linking } from 'react-native';
import type { PortableTextBlock, PortableTextSpan } from './resolveComponent';

export interface PortableTextComponents {
  block: { normal: ComponentType<{ children: ReactNode }> };
  marks: { link: ComponentType<{ value: { href?: string }; children: ReactNode }> };
}

/** Content may name any address; only those that the app's link rules allow are opened. */
export const getPortableTextLinkOnPress = (url: string | undefined) => async () => {
  if (url && isAllowedContentLink(url) && (await Linking.canOpenURL(url))) {
    await Linking.openURL(url);
  }
};

export function getContentSdkPortableTextComponents({
  type = 'body1',
  tone,
  transform,
}: Pick<TextProps, 'type' | 'tone' | 'transform'> = {}): PortableTextComponents {
  const style = { type, tone, transform };
  return {
    block: { normal: ({ children }) => <Text {...style}>{children}</Text> },
    marks: {
      link: ({ value, children }) => (
        <Text
          {...style}
          textDecorationLine="underline"
          onPress={getPortableTextLinkOnPress(value.href)}
        >
          {children}
        </Text>
      ),
    },
  };
}

interface PortableTextProps {
  value: readonly PortableTextBlock[];
  components: PortableTextComponents;
}

const listMark = ({ listItem }: PortableTextBlock, number: number) =>
  listItem && (listItem === 'number' ? `${number}. ` : '•  ');

/** Rich text of the content service: paragraphs, lists and links. */
export function PortableText({ value, components }: PortableTextProps) {
  const { normal: Paragraph } = components.block;
  const { link: Link } = components.marks;
  let number = 0;

  const renderSpan = ({ text, marks = [] }: PortableTextSpan, block: PortableTextBlock) => {
    const link = block.markDefs?.find(
      ({ _key, _type }) => _type === 'link' && marks.includes(_key),
    );
    return link ? <Link value={link}>{text}</Link> : text;
  };

  return (
    <Layout gap={3}>
      {value.map((block, index) => {
        number = block.listItem === 'number' ? number + 1 : 0;
        return (
          <Paragraph key={block._key ?? index}>
            {listMark(block, number)}
            {block.children.map((span, spanIndex) => (
              <Fragment key={span._key ?? spanIndex}>{renderSpan(span, block)}</Fragment>
            ))}
          </Paragraph>
        );
      })}
    </Layout>
  );
}
