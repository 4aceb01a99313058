import { CMS_DATA_BASE_URL } from '@frontend/content-sdk';
import { fetchInTime } from '@frontend/zweb-request';

interface CodeLookup {
  /** Each key is a code of a campaign, each value the referral code that it stands for. */
  dataset: Partial<Record<'key' | 'value', { value?: string }>>[];
}

async function getCmsCodeLookup(): Promise<CodeLookup> {
  const query = new URLSearchParams({
    dataset_name: 'referral_incentive_codes',
    include: 'dataset',
    response_type: 'whole dataset',
  });
  const response = await fetchInTime(`${CMS_DATA_BASE_URL()}?${query}`);
  return response.json();
}

/** Gives the code that the backend knows, and the one that people should read. */
export async function lookupFriendlyCode(code: string) {
  const { dataset } = await getCmsCodeLookup();
  const friendlyCode = code.toUpperCase();
  const entry = dataset.find(({ key }) => key?.value?.toUpperCase() === friendlyCode);
  return { normalizedCode: entry?.value?.value || code.toLowerCase(), friendlyCode };
}
