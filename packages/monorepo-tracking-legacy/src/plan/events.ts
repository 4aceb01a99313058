/** Holds the type of an event's properties; there is nothing to it while the app runs. */
const event = <Properties = undefined>() => ({}) as { properties?: Properties };

interface Element {
  displayedIn: string;
  elementId: string;
  type: string;
}

interface MessageComponent {
  type: string;
  context: string;
  title: string;
  displayedIn: string;
}

interface VerificationFlow {
  flowName?: string;
  flowTitle?: string;
}

interface DocumentUpload extends VerificationFlow {
  docType?: string;
  docTypeId?: number;
  status?: string;
  inquiryId?: string;
  vendorId?: string;
  /** What a document vendor adds of its own. */
  [detail: string]: unknown;
}

interface SupportPage {
  title: string;
  url: string;
  referrer: string;
  path: string;
  label: string;
}

interface BankLinkOffer {
  flowId: string;
  receiveAsset: string;
  spendAsset: string;
  orderType?: string;
  authenticated: boolean;
}

interface ShownContent {
  key: string;
  name: string;
  tags: string[];
  condition?: unknown;
  locale?: string;
}

interface LoanGlobals {
  openLoanCount: number;
  portfolioValueBucket?: string;
  geo?: string;
}

interface SharedCard {
  displayedIn: string;
  cardAsset?: string;
  cardValue?: string;
  shareType?: string;
}

interface ResumeModal {
  ftueBannerType: string;
  variant: string;
}

interface TfaMethod {
  isMasterKey: boolean;
  type: string | null;
}

/** Every planned event with its properties: the one place where an event is added. */
export const EVENTS = {
  $experimentStarted: event<{ 'Experiment name': string; 'Variant name': string }>(),
  activationBannerClicked: event<{ ctaName: string; ftueStep: string }>(),
  appLanguageSwitched: event<{ from: string; to: string }>(),
  autocompleteSuggestionClicked: event<{ serviceType: string }>(),
  callEnded: event<SupportPage>(),
  callInitiated: event<SupportPage>(),
  chatSupportLaunched: event<SupportPage>(),
  cmsContentRendered: event<ShownContent>(),
  cmsContentViewed: event<ShownContent>(),
  ctsNotEnoughFundsPlaidDisplayed: event<BankLinkOffer>(),
  ctsNotEnoughFundsPlaidLinkDisplayed: event<BankLinkOffer>(),
  ctsNotEnoughFundsPlaidLinkPressed: event<BankLinkOffer>(),
  ctsNotEnoughFundsPlaidPressed: event<BankLinkOffer>(),
  documentUploaderDocumentCapture: event<DocumentUpload>(),
  documentUploaderDocumentUpload: event<DocumentUpload>(),
  documentUploaderLoaded: event<DocumentUpload>(),
  documentUploaderMethodChanged: event<DocumentUpload>(),
  documentUploaderRemoveDocument: event<DocumentUpload>(),
  documentUploaderSubTypeChanged: event<DocumentUpload>(),
  documentUploaderUploadFailed: event<DocumentUpload>(),
  documentUploaderVendorEventEmitted: event<DocumentUpload>(),
  documentUploaderVerificationStatusChanged: event<DocumentUpload>(),
  elementClicked: event<Element>(),
  externalLinkClicked: event<{ externalUrl: string }>(),
  flowSuccessScreenShown: event<VerificationFlow>(),
  fundingProcessingTimeNotFound: event<{
    methodName: string;
    funding: { method: string; asset: string; transaction: 'DEPOSIT' | 'WITHDRAWAL'; type: 'FIAT' };
  }>(),
  glintCardDisplayed: event<{
    cardId: string;
    cardType: string;
    ctaType?: string;
    ctaAsset?: string;
  }>(),
  gpsLocationCTAClicked: event<VerificationFlow & { flowStatus?: string; buttonType?: string }>(),
  gpsLocationDenied: event<VerificationFlow & { flowStatus?: string }>(),
  hideBalancesChanged: event<{ displayedIn: string; status: 'Hidden' | 'Visible' }>(),
  keyActionClicked: event<{ ftueStep: string; keyActionName: string }>(),
  loansMarginWarningActioned: event<
    LoanGlobals & { action: string; borrowCurrency: string; loanTermDays?: number }
  >(),
  loansMarginWarningShown: event<LoanGlobals & { warningType: string }>(),
  loansRepayCompleted: event<
    LoanGlobals & {
      repayAmount: string;
      repayAssets: string[];
      earlyRepaymentFeePaid: boolean;
      daysSinceOrigination?: number;
      borrowCurrency: string;
      loanTermDays?: number;
    }
  >(),
  messageComponentCtaClicked: event<MessageComponent & { ctaName?: string }>(),
  messageComponentDismissed: event<MessageComponent>(),
  messageComponentDisplayed: event<MessageComponent>(),
  numberFormatChanged: event(),
  onboardingFeatureUpsellClicked: event<{
    onboardingFeatureUpsell: 'Earn' | 'Referrals';
    buttonClicked: 'Exit' | 'Auto Earn Enabled' | 'Invite Friends';
    earnAssetUpsell?: string;
  }>(),
  passwordChangeFailed: event<{ errorMessage: string }>(),
  passwordResetFormSubmitted: event<{ errorMessage?: string }>(),
  paymentCreditCardAddSucceeded: event<{ challengeNeeded: boolean }>(),
  perpAssetCardViewed: event<{ assetName: string; displayedIn: string; flowType: string }>(),
  perpHasEligibleFiatOrStableAsset: event<{
    balanceAboveMinAmount: boolean;
    totalPortfolioBalanceAboveMinAmount: boolean;
  }>(),
  perpPaymentMethodUpdated: event<{ assetName: string; default: boolean; flowType: string }>(),
  portfolioChartTimeRangeChanged: event<{ timeRangeSelected: string }>(),
  qualifiedNTU: event<{
    version: number;
    qntuThreshold: number;
    af_revenue?: string | number;
    [attribution: string]: unknown;
  }>(),
  quickTradesDraftTradePressed: event(),
  quickTradesRecentTradePressed: event<{ index: number }>(),
  referralRevShareFeedbackSubmitted: event<Record<string, unknown>>(),
  referredUserScreenViewed: event<{ currentStep: string; planName: string }>(),
  referrerCodeShared: event<{
    planDescription?: string;
    planName: string;
    planURL: string;
    shareSource: string;
    code: string;
  }>(),
  remediationBannerShown: event<
    VerificationFlow & { flow: unknown; flowModality?: string; flowStatus?: string }
  >(),
  resumeModalClicked: event<ResumeModal & { action: 'dismiss' | 'continue' }>(),
  resumeModalViewed: event<ResumeModal>(),
  rewardsHubClicked: event<{ hubComponent: string; ctaName: string }>(),
  rewardsTakeoverViewed: event(),
  rmRequestInitiated: event<SupportPage & { rmName: string }>(),
  rmRequestSubmitted: event<SupportPage & { rmName: string }>(),
  screenshotTaken: event<{ screenName: string; assetName?: string }>(),
  searchExecuted: event<{
    searchKeywords: string;
    resultsReturnedCount: number;
    isEquitiesEnabled: boolean;
  }>(),
  searchFilterApplied: event<{ filterBy: string; displayedIn: string }>(),
  shareablesDisplayed: event<{ shareContent: string; shareSource: string; shareType: string }>(),
  shareSheetDismissed: event<{ type: string }>(),
  shareSheetDisplayed: event<SharedCard & { action: string; activityType?: string }>(),
  shareSheetSuccess: event<SharedCard & { activityType?: string }>(),
  signInCompleted: event<{
    credentialType: string;
    currentTfaMethod: TfaMethod;
    approvalType: string | null;
  }>(),
  signUpStepFilled: event<{ field: string; isValid: boolean }>(),
  spinToWinGameEligibilityUnlocked: event(),
  spinToWinGameSuspended: event<{ reason: string }>(),
  storeRegionFetchFailed: event<{ errorMessage: string; errorCode: string }>(),
  storeRegionFetchStarted: event(),
  storeRegionFetchSucceeded: event<{ countryCode: string }>(),
  supportArticleSearched: event<SupportPage & { searchTerm: string }>(),
  supportCenterLaunched: event<SupportPage>(),
  supportPortalLaunched: event<SupportPage>(),
  tfaChallengeSucceeded: event<{
    availableTfaMethods: unknown;
    currentTfaMethod: TfaMethod;
    tfaContext: { name: string; scope?: string };
    sdkUsed?: unknown;
  }>(),
  tradingCompetitionTradeButtonClicked: event<{
    incentiveName: string;
    incentiveStatus: string;
    trackedAssetName?: string;
  }>(),
  vendorEventEmitted: event<
    VerificationFlow & { vendorName?: string; [detail: string]: unknown }
  >(),
  verificationPendingViewed: event<VerificationFlow & { experimentVariant: string }>(),
  walletPayServiceAuthorize: event<{ googlePayMID: string }>(),
};

export type EventName = keyof typeof EVENTS;
export type EventProperties<Name extends EventName> = NonNullable<
  (typeof EVENTS)[Name]['properties']
>;
