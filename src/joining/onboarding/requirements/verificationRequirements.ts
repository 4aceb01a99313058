/*
 * Turns the tier table into an ordered checklist of personal details and documents. The
 * requirements of the first tiers are pooled, matched against two maps from backend names to label
 * keys, and marked with the customer's progress. Details are completed all at once by a single
 * flag, documents one type at a time.
 */
import type { Tier } from '@frontend/zweb-internal-handlers';

export const REQUIREMENT_LABELS = {
  MOBILE: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.MOBILE',
  NAME: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.NAME',
  DOB: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOB',
  ADDRESS: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.ADDRESS',
  FULL_SSN: 'ONBOARDING.SSN.FULL_SSN',
  SSN: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.SSN',
  OCCUPATION: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.OCCUPATION',
  IDENTITY: 'ONBOARDING.DOCUMENTS.IDENTITY',
  RESIDENCE: 'ONBOARDING.DOCUMENTS.RESIDENCE',
  IDVERIFICATION: 'ONBOARDING.DOCUMENTS.IDVERIFICATION',
  DOCUMENTS: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOCUMENTS',
  DURATION: 'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DURATION',
} as const;

export interface VerificationRequirement {
  key: keyof typeof REQUIREMENT_LABELS;
  isComplete: boolean;
}

type Keys = Record<string, VerificationRequirement['key']>;

/**
 * The order of the keys is the order of the rows, whatever order the tiers use. A field without an
 * entry here gets no row.
 */
const FIELDS: Keys = {
  first_name: 'NAME',
  dob: 'DOB',
  phone: 'MOBILE',
  address1: 'ADDRESS',
  ssn: 'FULL_SSN',
  ssn_last_four: 'SSN',
  occupation: 'OCCUPATION',
};

const DOCUMENTS: Keys = {
  Identity: 'IDENTITY',
  Residence: 'RESIDENCE',
  IDVerification: 'IDVERIFICATION',
};

/** The tier after these is for businesses. */
const PERSONAL_TIERS = 2;

interface Progress {
  hasGivenDetails: boolean;
  /** The types of the documents that were sent and not rejected. */
  sentDocuments: readonly string[];
}

export function getVerificationRequirements(
  table: readonly Tier[],
  { hasGivenDetails, sentDocuments }: Progress,
): VerificationRequirement[] {
  const tiers = table.slice(0, PERSONAL_TIERS).map(({ requirements }) => requirements);
  const fields = tiers.flatMap((tier) => tier.fields);
  const documents = tiers.flatMap((tier) => tier.documents);
  // Document types without a label of their own share a single row.
  const others = documents.filter((type) => !DOCUMENTS[type]);
  const isSent = (type: string) => sentDocuments.includes(type);
  // Walking the maps and not the tiers gives one row per key even if both tiers ask for it. With
  // documents Identity, Identity and Other, and only Identity sent, the result is IDENTITY
  // complete and DOCUMENTS incomplete, since the shared row needs each of its types sent.
  return [
    ...Object.entries(FIELDS)
      .filter(([field]) => fields.includes(field))
      .map(([, key]) => ({ key, isComplete: hasGivenDetails })),
    ...Object.entries(DOCUMENTS)
      .filter(([type]) => documents.includes(type))
      .map(([type, key]) => ({ key, isComplete: isSent(type) })),
    ...(others.length > 0 ? [{ key: 'DOCUMENTS', isComplete: others.every(isSent) } as const] : []),
  ];
}
