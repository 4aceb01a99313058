/*
 * Draws placeholder bars while a text loads, one for each entry of `lineStyles`. The default is a
 * short title bar followed by five lines that alternate between 95% and 90% of the width.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';

/**
 * Each value is also the name of an entry in `styles`, by which a line finds its look, so a new
 * kind needs a style of the same name.
 */
export enum SkeletonLineStyles {
  title = 'title',
  body = 'body',
  alt = 'alt',
}

const { title, body, alt } = SkeletonLineStyles;

/** Where a text of several lines is about to stand. */
export const DescriptionSkeleton = ({
  lineStyles = [title, body, alt, body, alt, body],
}: {
  lineStyles?: readonly SkeletonLineStyles[];
}) => (
  <Layout gap={2}>
    {lineStyles.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move
      <Skeleton key={index} style={styles[line]} />
    ))}
  </Layout>
);

const borderRadius = Foundation.spacing[1];

const styles = StyleSheet.create({
  title: { height: 20, width: 100, borderRadius },
  body: { height: 19, width: '95%', borderRadius },
  alt: { height: 19, width: '90%', borderRadius },
});
