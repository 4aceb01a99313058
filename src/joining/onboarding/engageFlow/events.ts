/**
 * Types two analytics events globally; the empty export makes `declare global` legal.
 */
declare global {
  interface AnalyticsEvents {
    onboardingEngageFlowExposed: { isSalesQuestionsEnabled: boolean; isWatchListEnabled: boolean };
    onboardingSalesQuestionAnswered: { question: string; answer: string };
  }
}

export {};
