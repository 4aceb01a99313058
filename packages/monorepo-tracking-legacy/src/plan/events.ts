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

interface LoanTrackingGlobals {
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

declare global {
  /**
   * Every event with its properties, or `undefined` for none. A feature adds its own to this
   * interface in its `events.ts`.
   */
  interface AnalyticsEvents {
    $experimentStarted: { 'Experiment name': string; 'Variant name': string };
    activationBannerClicked: { ctaName: string; ftueStep: string };
    appLanguageSwitched: { from: string; to: string };
    autocompleteSuggestionClicked: { serviceType: string };
    callEnded: SupportPage;
    callInitiated: SupportPage;
    chatSupportLaunched: SupportPage;
    cmsContentRendered: ShownContent;
    cmsContentViewed: ShownContent;
    ctsNotEnoughFundsPlaidDisplayed: BankLinkOffer;
    ctsNotEnoughFundsPlaidLinkDisplayed: BankLinkOffer;
    ctsNotEnoughFundsPlaidLinkPressed: BankLinkOffer;
    ctsNotEnoughFundsPlaidPressed: BankLinkOffer;
    documentUploaderDocumentCapture: DocumentUpload;
    documentUploaderDocumentUpload: DocumentUpload;
    documentUploaderLoaded: DocumentUpload;
    documentUploaderMethodChanged: DocumentUpload;
    documentUploaderRemoveDocument: DocumentUpload;
    documentUploaderSubTypeChanged: DocumentUpload;
    documentUploaderUploadFailed: DocumentUpload;
    documentUploaderVendorEventEmitted: DocumentUpload;
    documentUploaderVerificationStatusChanged: DocumentUpload;
    elementClicked: Element;
    externalLinkClicked: { externalUrl: string };
    flowSuccessScreenShown: VerificationFlow;
    fundingProcessingTimeNotFound: {
      methodName: string;
      funding: {
        method: string;
        asset: string;
        transaction: 'DEPOSIT' | 'WITHDRAWAL';
        type: 'FIAT';
      };
    };
    glintCardDisplayed: {
      cardId: string;
      cardType: string;
      ctaType?: string;
      ctaAsset?: string;
    };
    gpsLocationCTAClicked: VerificationFlow & { flowStatus?: string; buttonType?: string };
    gpsLocationDenied: VerificationFlow & { flowStatus?: string };
    hideBalancesChanged: { displayedIn: string; status: 'Hidden' | 'Visible' };
    keyActionClicked: { ftueStep: string; keyActionName: string };
    loansMarginWarningActioned: LoanTrackingGlobals & {
      action: string;
      borrowCurrency: string;
      loanTermDays?: number;
    };
    loansMarginWarningShown: LoanTrackingGlobals & { warningType: string };
    loansRepayCompleted: LoanTrackingGlobals & {
      repayAmount: string;
      repayAssets: string[];
      earlyRepaymentFeePaid: boolean;
      daysSinceOrigination?: number;
      borrowCurrency: string;
      loanTermDays?: number;
    };
    messageComponentCtaClicked: MessageComponent & { ctaName?: string };
    messageComponentDismissed: MessageComponent;
    messageComponentDisplayed: MessageComponent;
    numberFormatChanged: undefined;
    onboardingFeatureUpsellClicked: {
      onboardingFeatureUpsell: 'Earn' | 'Referrals';
      buttonClicked: 'Exit' | 'Auto Earn Enabled' | 'Invite Friends';
      earnAssetUpsell?: string;
    };
    passwordChangeFailed: { errorMessage: string };
    passwordResetFormSubmitted: { errorMessage?: string };
    paymentCreditCardAddSucceeded: { challengeNeeded: boolean };
    perpAssetCardViewed: { assetName: string; displayedIn: string; flowType: string };
    perpHasEligibleFiatOrStableAsset: {
      balanceAboveMinAmount: boolean;
      totalPortfolioBalanceAboveMinAmount: boolean;
    };
    perpPaymentMethodUpdated: { assetName: string; default: boolean; flowType: string };
    portfolioChartTimeRangeChanged: { timeRangeSelected: string };
    qualifiedNTU: {
      version: number;
      qntuThreshold: number;
      af_revenue?: string | number;
      [attribution: string]: unknown;
    };
    quickTradesDraftTradePressed: undefined;
    quickTradesRecentTradePressed: { index: number };
    referralRevShareFeedbackSubmitted: Record<string, unknown>;
    referredUserScreenViewed: { currentStep: string; planName: string };
    referrerCodeShared: {
      planDescription?: string;
      planName: string;
      planURL: string;
      shareSource: string;
      code: string;
    };
    remediationBannerShown: VerificationFlow & {
      flow: unknown;
      flowModality?: string;
      flowStatus?: string;
    };
    resumeModalClicked: ResumeModal & { action: 'dismiss' | 'continue' };
    resumeModalViewed: ResumeModal;
    rewardsHubClicked: { hubComponent: string; ctaName: string };
    rewardsTakeoverViewed: undefined;
    rmRequestInitiated: SupportPage & { rmName: string };
    rmRequestSubmitted: SupportPage & { rmName: string };
    screenshotTaken: { screenName: string; assetName?: string };
    searchExecuted: {
      searchKeywords: string;
      resultsReturnedCount: number;
      isEquitiesEnabled: boolean;
    };
    searchFilterApplied: { filterBy: string; displayedIn: string };
    shareablesDisplayed: { shareContent: string; shareSource: string; shareType: string };
    shareSheetDismissed: { type: string };
    shareSheetDisplayed: SharedCard & { action: string; activityType?: string };
    shareSheetSuccess: SharedCard & { activityType?: string };
    signInCompleted: {
      credentialType: string;
      currentTfaMethod: TfaMethod;
      approvalType: string | null;
    };
    signUpStepFilled: { field: string; isValid: boolean };
    spinToWinGameEligibilityUnlocked: undefined;
    spinToWinGameSuspended: { reason: string };
    storeRegionFetchFailed: { errorMessage: string; errorCode: string };
    storeRegionFetchStarted: undefined;
    storeRegionFetchSucceeded: { countryCode: string };
    supportArticleSearched: SupportPage & { searchTerm: string };
    supportCenterLaunched: SupportPage;
    supportPortalLaunched: SupportPage;
    tfaChallengeSucceeded: {
      availableTfaMethods: unknown;
      currentTfaMethod: TfaMethod;
      tfaContext: { name: string; scope?: string };
      sdkUsed?: unknown;
    };
    tradingCompetitionTradeButtonClicked: {
      incentiveName: string;
      incentiveStatus: string;
      trackedAssetName?: string;
    };
    vendorEventEmitted: VerificationFlow & { vendorName?: string; [detail: string]: unknown };
    verificationPendingViewed: VerificationFlow & { experimentVariant: string };
    walletPayServiceAuthorize: { googlePayMID: string };
  }
}

export type EventName = keyof AnalyticsEvents;
export type EventProperties<Name extends EventName> = NonNullable<AnalyticsEvents[Name]>;
