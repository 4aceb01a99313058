import { standInForProvider } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { localIdentityService } from './localIdentityService.standIn';
import { persona } from './persona';
import type { Inquiry, InquiryResult } from './types';

const logger = getLogger('identity-check');

const service = persona ?? localIdentityService;

/** Where it is false, the check is not offered, and a step that needs it says what is missing. */
export const isIdentityCheckAvailable = service !== undefined;

/** Shows the service's own screens over the app's, and answers when they close. Never rejects. */
export async function runInquiry(inquiry: Inquiry): Promise<InquiryResult> {
  try {
    return await standInForProvider(service)(inquiry);
  } catch (error) {
    logger.error('The identity check could not be run', { error });
    return { type: 'error', error };
  }
}
