/*
 * Turns rich text into native text and puts ready-made elements where blocks of other kinds stand.
 * Blocks are first gathered into runs; a run of paragraphs goes to PortableText as one value,
 * while any other block is looked up in customComponents by its _type.
 */
import {
  getContentSdkPortableTextComponents,
  PortableText,
  type PortableTextBlock,
} from '@frontend/content-sdk';
import { isPro } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { RichText } from '@frontend/rewards-core';
import { Fragment, type ReactElement, type ReactNode } from 'react';

/** By the name of a block's kind. */
export type CustomComponents = Readonly<Record<string, ReactElement>>;

const look = { type: isPro ? 'body2' : 'body1', tone: 'neutral' } as const;

const isParagraph = (block: RichText[number]): block is PortableTextBlock =>
  block._type === 'block' && 'children' in block;

interface PortableTextRendererProps {
  value: RichText;
  customComponents?: CustomComponents;
  clampLines?: number;
}

export function PortableTextRenderer({
  value,
  customComponents = {},
  clampLines,
}: PortableTextRendererProps) {
  const components = {
    ...getContentSdkPortableTextComponents(look),
    block: {
      // The line limit holds for each normal paragraph by itself: with a limit of 3, two long
      // paragraphs take up to six lines.
      normal: ({ children }: { children: ReactNode }) => (
        <Text {...look} numberOfLines={clampLines}>
          {children}
        </Text>
      ),
    },
  };
  // Paragraphs that follow one another go together, so that numbered lists count on.
  const runs: RichText[number][][] = [];
  // Paragraph, paragraph, image, paragraph gives three runs of 2, 1 and 1 blocks. A block that is
  // no paragraph stays alone in its run, so reading just the first one below loses nothing.
  for (const block of value) {
    const run = runs.at(-1);
    if (run?.[0] && isParagraph(run[0]) && isParagraph(block)) run.push(block);
    else runs.push([block]);
  }
  return (
    <Layout gap={3}>
      {runs.map((run, index) => {
        const [first] = run;
        const paragraphs = run.filter(isParagraph);
        // A kind of block that has no entry in customComponents renders nothing.
        return (
          <Fragment key={first?._key ?? index}>
            {paragraphs.length > 0 ? (
              <PortableText components={components} value={paragraphs} />
            ) : (
              first && customComponents[first._type]
            )}
          </Fragment>
        );
      })}
    </Layout>
  );
}
