/*
 * Opens what the margin sheet leads to: the Pro app or its store page, a web page and a support
 * article. Failures are not caught for good here but reject, so the caller has to handle them.
 */
import {
  AppSchemes,
  openAsHelpOr,
  openInAppBrowserWithCustomLink,
  openStore,
  PUBLIC_WEB_HOST,
  SUPPORT_HOST,
} from '@frontend/linking';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { Linking } from 'react-native';

/** The markets of the Pro app. */
export const PRO_MARKETS_LINK = `${AppSchemes['vorlan-pro'].urlScheme}goToMarkets`;

const MARGIN_PAGE = `${PUBLIC_WEB_HOST}/features/margin-trading`;
const ELIGIBILITY_ARTICLE = `${SUPPORT_HOST}/articles/4402532394260-client-eligibility-for-margin-trading-services-`;

const track = (elementId: string) =>
  trackingPlan.elementClicked({ elementId, displayedIn: 'Margin sheet', type: 'Button' });

async function openPage(address: string, parameters?: Record<string, string>): Promise<void> {
  try {
    await openInAppBrowserWithCustomLink(address, parameters);
  } catch {
    // The fallback opens the bare address, without the parameters. If this fails too, the
    // rejection reaches the caller.
    await Linking.openURL(address);
  }
}

/** What fails to open rejects, and leaves the sheet as it is. */
export async function handleDownload(isProInstalled: boolean, close: () => void): Promise<void> {
  if (isProInstalled) await Linking.openURL(PRO_MARKETS_LINK);
  else await openStore('vorlan-pro');
  // Reached only when the opening above has resolved, so a refused one is neither tracked nor
  // closes the sheet.
  track(isProInstalled ? 'Open Vorlan Pro' : 'Download Vorlan Pro');
  close();
}

export async function handleLearnMore(): Promise<void> {
  track('Learn more');
  await openPage(MARGIN_PAGE, { mode: 'reading' });
}

/**
 * openPage is handed over as a function, so it is up to openAsHelpOr whether it runs.
 */
export const handleRegulatoryDisclaimer = () => openAsHelpOr(openPage, ELIGIBILITY_ARTICLE);
