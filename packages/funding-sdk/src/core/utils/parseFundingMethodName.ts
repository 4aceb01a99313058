/**
 * Splits a funding method's display name into bank and rail, and offers tests for the kind of
 * rail. Irregular names are matched whole and win over the general pattern. Otherwise the text in
 * brackets is the rail, unless the text before it names ACH.
 */
export const ACH_REGEX = /\bACH\b/;

const BANK_AND_RAIL = /(.+) \((.*?)\)/;

/** Whole names that do not follow "bank (rail)". */
const IRREGULAR_NAMES: { pattern: RegExp; rail: string; bank?: string }[] = [
  {
    pattern: /^Silvergate Exchange Network \((international|domestic)\)$/i,
    rail: 'Silvergate Exchange Network',
    bank: 'Silvergate Bank',
  },
  { pattern: /^SIGNET \((international|domestic)\)$/i, rail: 'SIGNET', bank: 'Signature Bank' },
  { pattern: /^Plaid UK EMI \(via Banking Circle\)$/i, rail: 'FPS' },
];

function split(methodName: string): { bank?: string; rail: string } {
  // Without brackets the whole name becomes the rail and the bank stays `undefined`.
  const [, before, inside = methodName] = BANK_AND_RAIL.exec(methodName) ?? [];
  const irregular = IRREGULAR_NAMES.find(({ pattern }) => pattern.test(methodName));
  if (irregular) return { bank: irregular.bank ?? before, rail: irregular.rail };
  return before && ACH_REGEX.test(before)
    ? { bank: inside, rail: before }
    : { bank: before, rail: inside };
}

/** Takes "Alder Bank (SEPA)" apart into the bank, `name`, and the rail, `transferMethod`. */
export function parseFundingMethodName(methodName: string) {
  const { bank, rail } = split(methodName);
  return {
    name: bank,
    transferMethod: rail,
    getIsSWIFT: () => /\bSWIFT\b/.test(rail),
    getIsSEPA: () => /\bSEPA\b/.test(rail),
    // "SEPA Instant" passes `getIsSEPA` too, so to tell them apart, ask this one.
    getIsSEPAInstant: () => /\bSEPA Instant\b/.test(rail),
    getIsFPS: () => /\bFPS\b/.test(rail),
    getIsTARGET2: () => /\bTARGET2\b/.test(rail),
  };
}
