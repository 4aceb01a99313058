/** Cookies that the public web site leaves about the way on which a visitor came. */
export const VRNCookie = {
  ImpactRatioMpid: 'mpid',
  ImpactRatioClickid: 'clickid',
  GoogleClickId: '_gcl_aw',
  EmailSha: 'emsha',
  ThreadGc: '_threadgc',
  UtmParameters: 'utm_parameters',
  LandingPage: 'landing_page',
  InviteCode: 'invite_code',
} as const;

export const MAX_COOKIE_SIZE = 1024;

const EVENTS_WITH_ATTRIBUTION = [
  'accountActivated',
  'contactFormSubmitted',
  'createAccountCtaClicked',
  'firstInvestmentCreated',
  'firstOrderCreated',
  'instantOrderStarted',
  'instantOrderSucceeded',
  'institutionalContactFormSubmission',
  'newFuturesUserOrderPlaced',
  'orderSuccessfullyPlaced',
  'otcContactFormSubmission',
  'pageViewed',
  'qualifiedNTU',
  'signInCompleted',
  'signInCtaClicked',
] as const;

export interface AttributionProps {
  gclid?: string;
  clickid?: string;
  mpid?: string;
  landingPage?: string;
  utmParameters?: unknown;
}

function readOrSkip<Value>(text: string | undefined, read: (text: string) => Value) {
  try {
    return text === undefined ? undefined : read(text);
  } catch {
    return undefined;
  }
}

export function createDefaultEventProps({
  getCookie,
}: {
  getCookie: (name: string) => string | undefined;
}): Record<(typeof EVENTS_WITH_ATTRIBUTION)[number], () => AttributionProps> {
  const getAttribution = (): AttributionProps => ({
    gclid: getCookie(VRNCookie.GoogleClickId)?.split('.')[2],
    clickid: getCookie(VRNCookie.ImpactRatioClickid),
    mpid: getCookie(VRNCookie.ImpactRatioMpid),
    landingPage: readOrSkip(getCookie(VRNCookie.LandingPage), decodeURIComponent),
    utmParameters: readOrSkip(getCookie(VRNCookie.UtmParameters), (text) =>
      JSON.parse(decodeURIComponent(text)),
    ),
  });
  return Object.fromEntries(
    EVENTS_WITH_ATTRIBUTION.map((name) => [name, getAttribution]),
  ) as ReturnType<typeof createDefaultEventProps>;
}
