import {
  getDisplayNameI18nKey,
  getFlowKey,
  parseFundingMethodName,
  sdkTranslateFn,
} from '@frontend/funding-sdk';

/**
 * What the deposit calls these methods, whose names are the backend's. Several can share one, and
 * the phone's wallet has two, of which a customer knows theirs.
 */
export const nameDepositMethods = (names: readonly string[]): string[] => [
  ...new Set(
    names.flatMap((name) => {
      const flowKey = getFlowKey({ mode: 'deposit', isFiat: true, methodModel: { name } });
      return [true, false].map((canUseApplePay) => {
        const key = getDisplayNameI18nKey({ flowKey, canUseApplePay });
        return key ? sdkTranslateFn(key) : parseFundingMethodName(name).transferMethod;
      });
    }),
  ),
];
