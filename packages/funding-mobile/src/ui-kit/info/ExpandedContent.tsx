/*
 * Lays out sections of details, each on a card of its own: first the notes that lead in, then rows
 * of label and value, then the closing notes. Sections and rows keep the order they are given in.
 * Without content nothing is drawn at all.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type {
  FundingSDKInfoItem,
  FundingSDKPostNote,
  FundingSDKPreNote,
} from '@frontend/funding-sdk';
import { CountdownBadge } from './DurationRemaining';
import { PostNotes, PreNotes } from './notes';
import { SDKInfoValue } from './SDKInfoValue';

export interface ExpandedContentSection {
  preNotes?: readonly FundingSDKPreNote[];
  items: readonly FundingSDKInfoItem[];
  postNotes?: readonly FundingSDKPostNote[];
}

/**
 * A secondary label is drawn here only if it is an object, whose fields become the props of the
 * countdown badge. While loading, the main value is a skeleton even if it is still missing, but
 * the second one needs a value to appear.
 */
const Row = ({ label, secondaryLabel, value, secondaryValue, isLoading }: FundingSDKInfoItem) => (
  <Layout align="start" gap={3} horizontal justify="between">
    <Layout align="center" gap={3} horizontal shrink wrap>
      <Text tone="neutral" type="body2">
        {label}
      </Text>
      {typeof secondaryLabel === 'object' && <CountdownBadge {...secondaryLabel} />}
    </Layout>
    <Layout align="end" shrink>
      <SDKInfoValue isLoading={isLoading} type="body2" value={value} />
      {secondaryValue && <SDKInfoValue isLoading={isLoading} isSecondary value={secondaryValue} />}
    </Layout>
  </Layout>
);

/**
 * Rows are keyed by their label, so labels must differ within a section. Two sections may share a
 * label, as each has its own list.
 */
export const ExpandedContent = ({ content }: { content?: readonly ExpandedContentSection[] }) =>
  content && (
    <Layout gap={5}>
      {content.map(({ preNotes, items, postNotes }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a section is known by its place
        <Card key={index} gap={3} variant="on-container">
          <PreNotes notes={preNotes} />
          <Layout gap={2}>
            {items.map((item) => (
              <Row key={item.label} {...item} />
            ))}
          </Layout>
          <PostNotes notes={postNotes} />
        </Card>
      ))}
    </Layout>
  );
