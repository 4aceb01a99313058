/*
 * Shows the illustrations of the package with their names, two as moving pictures, and the result
 * of asking for an unknown name. Wide pictures, with an aspect ratio above 1, are drawn at 342 and
 * the rest at 108.
 */
import * as illustrations from '@frontend/design-system-mobile-illustrations';
import {
  Illustration,
  Layout,
  Text,
  TransparentVideo,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The lookup function is taken out, so that the remaining exports can be listed as pictures.
 */
const { getIllustration, ...byName } = illustrations;
/**
 * The set drops pictures exported under more than one name.
 */
const sources = [...new Set(Object.values(byName))];
/**
 * Finds the first export name for a picture, which keeps the keys unique.
 */
const nameOf = (source: illustrations.IllustrationSource) =>
  Object.entries(byName).find(([, candidate]) => candidate === source)?.[0];

export default function IllustrationsSection() {
  return (
    <>
      <Example title="All" horizontal wrap>
        {sources.map((source) => (
          <Layout key={nameOf(source)} align="center" gap={2}>
            <Illustration source={source} width={source.aspectRatio > 1 ? 342 : 108} />
            <Text type="caption2" tone="neutral">
              {nameOf(source)}
            </Text>
          </Layout>
        ))}
      </Example>
      <Example title="Moving: in a loop, and once" horizontal>
        <TransparentVideo source={illustrations.MasterKey} width={108} />
        <TransparentVideo loop={false} source={illustrations.Success} width={108} />
      </Example>
      <Example title="By a name that the set lacks" horizontal>
        <Illustration source={getIllustration('Unknown')} width={108} />
      </Example>
    </>
  );
}
