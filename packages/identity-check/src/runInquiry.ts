import { getLogger } from '@frontend/logger';
import { localIdentityService } from './localIdentityService';
import { persona } from './persona';
import type { Inquiry, InquiryResult } from './types';

const logger = getLogger('identity-check');

/** Shows the service's own screens over the app's, and answers when they close. Never rejects. */
export async function runInquiry(inquiry: Inquiry): Promise<InquiryResult> {
  try {
    return await (persona ?? localIdentityService)(inquiry);
  } catch (error) {
    logger.error('The identity check could not be run', { error });
    return { type: 'error', error };
  }
}
