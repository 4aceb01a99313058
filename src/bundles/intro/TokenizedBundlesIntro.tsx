/*
 * Shows the two pages that concern bundles with tokenized stocks: an intro that leads on to the
 * buy, and a notice that sends the customer to another intro first. Both fill the shared
 * `IntroPage` and take their asset or order from the route params. The intro marks itself as seen
 * on the way to the buy, while the notice sets no flag and hands over to the trade router's
 * `passes`.
 */
import { Chain, Clock } from '@frontend/design-system-icons';
import { setHasSeenBundlesIntro } from '../../markets';
import { useRootNavigation, useRouteParams } from '../../navigation';
import { useRefuse } from '../../trade/router/useRefuse';
import { setHasSeenTokenizedAssetsBundlesUnlockIntro } from '../../trade/search/unlockIntro';
import { useTranslation } from '../texts';
import { IntroPage } from './IntroPage';
import { useGoOnToBuy } from './useGoOnToBuy';

/**
 * Sets both flags, so whoever has gone through this intro also counts as having seen the general
 * one about bundles.
 */
function markAsSeen() {
  setHasSeenTokenizedAssetsBundlesUnlockIntro();
  setHasSeenBundlesIntro();
}

/** Before the first buy of a bundle that holds tokenized stocks. */
export function TokenizedAssetsBundlesUnlockIntro() {
  const { t } = useTranslation();
  // These params go to `useGoOnToBuy` unchanged, together with `markAsSeen` in place of the single
  // setter that the general intro uses.
  const params = useRouteParams<'TokenizedAssetsBundlesUnlockIntro'>();
  return (
    <IntroPage
      action={{
        text: t('CRYPTO_BUNDLES.INTRO.CONTINUE'),
        onPress: useGoOnToBuy(params, markAsSeen),
      }}
      bullets={[
        {
          icon: Chain,
          title: t('BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE'),
          text: t('BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT'),
        },
        {
          icon: Clock,
          title: t('BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE'),
          text: t('BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT'),
        },
      ]}
      testID="TokenizedBundlesIntro"
      text={t('BUNDLES.INTRO.TOKENIZED.TEXT')}
      title={t('BUNDLES.INTRO.TOKENIZED.TITLE')}
    />
  );
}

/** In some countries, who buys tokenized stocks answers questions about them first. */
export function TokenizedAssetsBundlesRequireHoldexOnboarding() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset } = useRouteParams<'TokenizedAssetsBundlesRequireHoldexOnboarding'>();
  const { passes } = useRefuse();
  // The order matters: this page is left first, and only then is the next step handed to `passes`.
  // The other way round, `goBack` could close a screen that had just been opened.
  function start() {
    navigation.goBack();
    // Passes the same kind of value that a refused trade would yield, here one that points to the
    // `TokenizedAssetsIntro`, along with the asset from the route.
    passes({ to: 'intro', intro: 'TokenizedAssetsIntro' }, asset);
  }
  return (
    <IntroPage
      action={{ text: t('BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION'), onPress: start }}
      testID="TokenizedBundlesOnboarding"
      text={t('BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT')}
      title={t('BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE')}
    />
  );
}
