import { getDocuments } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { isIn } from '../account/situations';

const INTERMEDIATE_TIER = 3;
const PASSPORT = { key: 1, requires_back: false };

export const verification = defineFeature({
  answers: [
    answer(getDocuments, (call) => ({
      documents_required: { [INTERMEDIATE_TIER]: [{ code: 'identity', sub_types: [PASSPORT] }] },
      documents_uploaded: isIn(call, 'unverified')
        ? []
        : [
            {
              id: `passport-${call.customer.username}`,
              status: 'VERIFIED' as const,
              type_code: 'identity',
              sub_type_key: PASSPORT.key,
            },
          ],
    })),
  ],
});
