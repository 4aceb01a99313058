/*
 * Covers two screens for bundles with tokenized stocks. One explains them in two points and goes
 * on to the buy through `useGoOnToBuy`; the other waits for a press and then has `passes`, from
 * the trading code, lead to the tokenized assets intro for the same asset. Only the first marks
 * anything as seen.
 */
import { Chain, Clock } from '@frontend/design-system-icons';
import { Bundles } from '@frontend/design-system-mobile-illustrations';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { setHasSeenBundlesIntro } from '../../../markets/markets';
import { setHasSeenTokenizedAssetsBundlesUnlockIntro, useRefuse } from '../../trade';

import { useTranslation } from '../texts';
import { useGoOnToBuy } from './useGoOnToBuy';

/**
 * Handed to `useGoOnToBuy` as one function, because two marks belong to this intro: its own and
 * the general one for bundles.
 */
function markAsSeen() {
  setHasSeenTokenizedAssetsBundlesUnlockIntro();
  setHasSeenBundlesIntro();
}

/** Before the first buy of a bundle that holds tokenized stocks. */
export function TokenizedAssetsBundlesUnlockIntro() {
  const { t } = useTranslation();
  const params = useRouteParams<'TokenizedAssetsBundlesUnlockIntro'>();
  return (
    <IntroScreen
      body={t('BUNDLES.INTRO.TOKENIZED.TEXT')}
      confirmText={t('CRYPTO_BUNDLES.INTRO.CONTINUE')}
      illustration={Bundles}
      onConfirm={useGoOnToBuy(params, markAsSeen)}
      points={[
        {
          icon: Chain,
          heading: t('BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE'),
          body: t('BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT'),
        },
        {
          icon: Clock,
          heading: t('BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE'),
          body: t('BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT'),
        },
      ]}
      testID="TokenizedBundlesIntro"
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
  // The order matters: this screen is closed first, and only then may `passes` open what comes
  // next. The other way round, `goBack` could close the screen that had just been opened.
  function start() {
    navigation.goBack();
    passes({ to: 'intro', intro: 'TokenizedAssetsIntro' }, asset);
  }
  return (
    <IntroScreen
      body={t('BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT')}
      confirmText={t('BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION')}
      illustration={Bundles}
      onConfirm={start}
      testID="TokenizedBundlesOnboarding"
      title={t('BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE')}
    />
  );
}
