/*
 * Shows introductions to features as info sheets with a picture and translated texts. A panel's
 * name selects its picture and the action that records it as seen, and is also part of its
 * translation keys. The record goes to the Redux store once the sheet has mounted.
 */
import { Derivatives, RocketMoon, Stocks } from '@frontend/design-system-mobile-illustrations';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import {
  setHasSeenFuturesIntroPanel,
  setHasSeenIposIntroPanel,
  setHasSeenUnifiedEquitiesFeatureIntroPanel,
} from '../../preferences/preferencesSlice';
import { useTranslation } from './texts';

const PANELS = {
  FUTURES: { illustration: Derivatives, markSeen: setHasSeenFuturesIntroPanel },
  IPOS: { illustration: RocketMoon, markSeen: setHasSeenIposIntroPanel },
  UNIFIED_EQUITIES: { illustration: Stocks, markSeen: setHasSeenUnifiedEquitiesFeatureIntroPanel },
};

/** Seen once it shows, however it is closed: else it would open again at once. */
function IntroPanel({ name }: { name: keyof typeof PANELS }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { illustration, markSeen } = PANELS[name];
  // Dispatching belongs in an effect, as a render must not update the store. The action is fixed
  // for a name, so rendering the panel again does not repeat it.
  useEffect(() => {
    dispatch(markSeen());
  }, [dispatch, markSeen]);
  return (
    <InfoSheet
      body={t(`INTRO_PANEL.${name}.BODY`)}
      illustration={illustration}
      title={t(`INTRO_PANEL.${name}.TITLE`)}
    />
  );
}

export const introPanels = {
  FuturesIntroPanel: () => <IntroPanel name="FUTURES" />,
  IposIntroPanel: () => <IntroPanel name="IPOS" />,
  UnifiedEquitiesFeatureIntroPanel: () => <IntroPanel name="UNIFIED_EQUITIES" />,
};
