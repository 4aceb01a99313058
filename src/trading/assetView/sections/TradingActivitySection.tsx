/*
 * Shows a card that leads to the feed of trades in an asset. The row opens the feed for the asset
 * of the page, while the info button in the heading opens a general explanation that isn't told
 * which asset it came from.
 */
import { Activity, InfoCircle, Vorlan } from '@frontend/design-system-icons';
import { Badge, CircleIcon, IconButton, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import type { PageAsset } from '../params';
import { Section } from './Section';
import { sectionTexts } from './texts';

const { useTranslation } = sectionTexts;

/**
 * Handed to the badge as it is, without passing through `t`, so it reads the same in every
 * language.
 */
const PRO = 'Pro';

/**
 * Exported so that the same mark can be used outside this card.
 */
export const ProBadge = () => <Badge iconLeft={Vorlan} size="sm" text={PRO} tone="primary" />;

/**
 * The badge is only a mark: the row opens the feed on every tap, and nothing about the customer is
 * looked up here.
 */
export function TradingActivitySection({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Section
      action={
        <IconButton
          accessibilityLabel={t('ASSET_DETAIL.TRADING_ACTIVITY.EXPLAIN')}
          emphasis="none"
          icon={InfoCircle}
          size="xxs"
          tone="neutral"
          onPress={() => navigation.navigate('AssetTradingActivityPanel')}
        />
      }
      title={t('ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_TITLE')}
    >
      <ListItem
        icon={<CircleIcon emphasis="low" icon={Activity} tone="brand" />}
        showNavigationHint
        spacingHorizontal={0}
        verticalPaddingSize="md"
        onPress={() => navigation.navigate('TradesFeed', { asset })}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>
            {t('ASSET_DETAIL.TRADING_ACTIVITY.FEED')}
          </ListItem.LeftPrimaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          <ProBadge />
        </ListItem.Right>
      </ListItem>
    </Section>
  );
}
