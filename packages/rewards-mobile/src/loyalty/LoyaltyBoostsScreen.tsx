/*
 * Shows the loyalty boosts as a wrapping grid of cards below an info card. One query from
 * useLoyaltyData feeds the content, the loading skeleton and pull-to-refresh. Pressing a card that
 * has an action leads to openBoost, which tries the link and reports failure in a toast.
 */
import {
  Card,
  Layout,
  QueryState,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import type { LoyaltyBoost } from '@frontend/rewards-core';
import { View } from 'react-native';
import { openRewardsDeeplink } from '../navigation';
import { boostCell, LoyaltyBoostCardLoading } from './components/LoyaltyBoostCardLoading';
import { LoyaltyInfoCard } from './components/LoyaltyInfoCard';
import { LoyaltyTabScreen } from './components/LoyaltyTabScreen';
import { LOYALTY_BOOSTS_INFO_CARD_DISMISSED } from './storedFlags';
import { t } from './texts';
import { useLoyaltyData } from './useLoyaltyData';

/**
 * Runs outside a component, so it uses the plain t and not the useTranslation hook.
 */
async function openBoost(link: string) {
  const isOpen = await openRewardsDeeplink(link);
  if (!isOpen) ToastService.show({ text: t('loyalty.boosts.error') });
}

/**
 * A boost without an action gets neither the button role nor a press handler. One whose action has
 * no label can still be pressed, but shows no call to action. An absent or empty subtitle or
 * description is filtered out and leaves no blank line.
 */
export function LoyaltyBoostCard({ boost }: { boost: LoyaltyBoost }) {
  const { title, subtitle, description, action } = boost;
  return (
    <View style={boostCell}>
      <Card
        accessibilityRole={action && 'button'}
        fullHeight
        onPress={action && (() => void openBoost(action.link))}
      >
        <Layout flex gap={1}>
          <Text type="label1">{title}</Text>
          {[subtitle, description].filter(Boolean).map((text) => (
            <Text key={text} tone="neutral" type="body3">
              {text}
            </Text>
          ))}
        </Layout>
        {action?.label && (
          <Text spacingTop={4} tone="brand" type="label2">
            {action.label}
          </Text>
        )}
      </Card>
    </View>
  );
}

/**
 * Needs no props, so it is built once. The placeholders share boostCell with the real cards: at
 * 45% width two fit in a row, and four make two rows.
 */
const skeleton = (
  <Layout gap={3} horizontal wrap>
    {[1, 2, 3, 4].map((place) => (
      <LoyaltyBoostCardLoading key={place} />
    ))}
  </Layout>
);

export function LoyaltyBoostsScreen() {
  const loyalty = useLoyaltyData();
  return (
    <LoyaltyTabScreen refresh={loyalty}>
      <QueryState name="Loyalty boosts" query={loyalty} skeleton={skeleton}>
        {({ boosts, infoCards }) => (
          <Layout gap={3}>
            <LoyaltyInfoCard
              infoCard={infoCards.boostsInfo}
              storageKey={LOYALTY_BOOSTS_INFO_CARD_DISMISSED}
            />
            <Layout gap={3} horizontal wrap>
              {boosts.map((boost) => (
                <LoyaltyBoostCard boost={boost} key={boost.id} />
              ))}
            </Layout>
          </Layout>
        )}
      </QueryState>
    </LoyaltyTabScreen>
  );
}
