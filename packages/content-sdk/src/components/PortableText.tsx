/*
 * Draws rich text as a column of paragraphs and list items, with the look of paragraphs and links
 * supplied by the caller. Each block becomes one paragraph, and its spans are matched with the
 * block's own `markDefs` to find links. The link rules are applied twice: when a link is drawn, to
 * choose between link and plain text, and when it is pressed, before anything is opened.
 */
import { Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { isAllowedContentLink } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { getContentSettings } from '../settings';
import type { PortableTextBlock, PortableTextSpan } from './resolveComponent';

export interface PortableTextComponents {
  block: { normal: ComponentType<{ children: ReactNode }> };
  marks: {
    link: ComponentType<{ value: { href?: string }; children: ReactNode }>;
    strong?: ComponentType<{ children: ReactNode }>;
  };
}

/** Content may name any address; only those that the app's link rules allow are opened. */
export const getPortableTextLinkOnPress = (url: string | undefined) => async () => {
  if (!url || !isAllowedContentLink(url)) return;
  try {
    // Both calls sit inside the try, so a device that cannot answer or an opening that fails
    // leaves a warning, not an unhandled rejection.
    if (await Linking.canOpenURL(url)) await getContentSettings().openLink(url);
  } catch (error) {
    getLogger('content-sdk').warn('A link cannot be opened', { error });
  }
};

export function getContentSdkPortableTextComponents({
  type = 'body1',
  tone,
  transform,
}: Pick<TextProps, 'type' | 'tone' | 'transform'> = {}): PortableTextComponents {
  // Paragraphs and links share one style, so a link keeps the size and tone of the text around it.
  // No `strong` is supplied here, so `PortableText` draws strong spans as plain text.
  const style = { type, tone, transform };
  return {
    block: { normal: ({ children }) => <Text {...style}>{children}</Text> },
    marks: {
      // A link that would do nothing is left as plain text.
      link: ({ value, children }) =>
        value.href && isAllowedContentLink(value.href) ? (
          <Text
            {...style}
            textDecorationLine="underline"
            onPress={getPortableTextLinkOnPress(value.href)}
          >
            {children}
          </Text>
        ) : (
          <Text {...style}>{children}</Text>
        ),
    },
  };
}

interface PortableTextProps {
  value: readonly PortableTextBlock[];
  components: PortableTextComponents;
}

/** Rich text of the content service: paragraphs, lists and links. */
export function PortableText({ value, components }: PortableTextProps) {
  const { normal: Paragraph } = components.block;
  const { link: Link, strong: Strong } = components.marks;
  let number = 0;

  const renderSpan = ({ text, marks }: PortableTextSpan, block: PortableTextBlock) => {
    // `marks` holds keys of `markDefs` next to plain names such as "strong". A span with both a
    // link and "strong" is drawn by the link component alone.
    const link = block.markDefs?.find(
      ({ _key, _type }) => _type === 'link' && marks?.includes(_key),
    );
    if (link) return <Link value={link}>{text}</Link>;
    return Strong && marks?.includes('strong') ? <Strong>{text}</Strong> : text;
  };

  return (
    <Layout gap={3}>
      {value.map((block, index) => {
        // Counts across blocks during this one pass, so the blocks must be visited in order.
        // Whatever is not a numbered item sets it back to 0: number, number, bullet, number gives
        // "1.", "2.", "•", "1.".
        number = block.listItem === 'number' ? number + 1 : 0;
        const key = block._key ?? index;
        const paragraph = (
          <Paragraph key={key}>
            {block.children.map((span, spanIndex) => (
              <Fragment key={span._key ?? spanIndex}>{renderSpan(span, block)}</Fragment>
            ))}
          </Paragraph>
        );
        if (!block.listItem) return paragraph;
        return (
          <Layout key={key} horizontal>
            <View style={styles.mark}>
              <Paragraph>{number > 0 ? `${number}. ` : '• '}</Paragraph>
            </View>
            <View style={styles.item}>{paragraph}</View>
          </Layout>
        );
      })}
    </Layout>
  );
}

/**
 * The fixed minimum lines up the texts of short marks, and `flex` lets a long item wrap beside its
 * mark instead of below it.
 */
const styles = StyleSheet.create({
  mark: { minWidth: 24, alignSelf: 'flex-start' },
  item: { flex: 1 },
});
