/*
 * Renders a section on the person behind a bundle. Text, facts and links that the content lacks
 * are dropped one by one, so a sparse author leaves no empty labels.
 */
import { Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import type { BundleInfluencer } from '@frontend/explore-content';
import { openUrlIfPossible } from '@frontend/linking';
import { StyleSheet } from 'react-native';
import { Section } from '../../assetView';
import { useTranslation } from '../texts';
import { VerifiedIcon } from './VerifiedIcon';

/**
 * Keys are the networks as the content names them, values the labels shown. The `undefined` in the
 * type reminds the reader of this table that a network may not be listed.
 */
const NETWORKS: Record<string, string | undefined> = {
  x: 'X',
  instagram: 'Instagram',
  tiktok: 'TikTok',
  youtube: 'YouTube',
  twitch: 'Twitch',
};

/** Who has put a bundle together, where that isn't us. */
export function Author({ author }: { author: BundleInfluencer }) {
  const { t } = useTranslation();
  const { name, about, activeSince, audience, specialty, socials = {} } = author;
  // Missing values are filtered out before joining, so a separator stands only between facts that
  // exist: a specialty and a year without an audience give two facts and one dot. An audience of 0
  // is dropped too.
  const facts = [
    specialty,
    activeSince && t('BUNDLES.AUTHOR.SINCE', { year: activeSince }),
    audience && t('BUNDLES.AUTHOR.AUDIENCE', { count: audience }),
  ].filter(Boolean);
  return (
    <Section testID="BundleAuthor" title={t('BUNDLES.AUTHOR.TITLE')}>
      <Layout gap={2} spacingBottom={2}>
        <Layout align="center" gap={1} horizontal>
          <Text type="heading6">{name}</Text>
          <VerifiedIcon style={styles.mark} />
        </Layout>
        {about && (
          <Text tone="neutral" type="body1">
            {about}
          </Text>
        )}
        {facts.length > 0 && (
          <Text tone="neutral" type="body3">
            {facts.join(' · ')}
          </Text>
        )}
        <Layout gap={4} horizontal wrap>
          {Object.entries(socials).map(([network, address]) => {
            // 'website' is a common word and not a name, so its label is translated. An unlisted
            // network has no label and gets no link, even if it has an address.
            const text = network === 'website' ? t('BUNDLES.AUTHOR.WEBSITE') : NETWORKS[network];
            return (
              text &&
              address && (
                <TextLink
                  key={network}
                  onPress={() => void openUrlIfPossible(address)}
                  text={text}
                />
              )
            );
          })}
        </Layout>
      </Layout>
    </Section>
  );
}

const styles = StyleSheet.create({ mark: { width: 18, height: 18 } });
