import type { DocumentRejection, VerificationDocuments } from '@frontend/zweb-internal-handlers';
import { worldState } from '../../core/world';
import type { Resident } from './defineFlow';

type Uploaded = NonNullable<VerificationDocuments['documents_uploaded']>[number];

export interface StoredDocument extends Uploaded {
  reason?: DocumentRejection;
}

/** The fronts of the kinds of identity document. */
export const SUB_TYPES = { passport: 1, driversLicence: 13, identityCard: 81 } as const;

export const REQUIRED_DOCUMENTS = {
  3: [
    {
      code: 'Identity',
      sub_types: Object.values(SUB_TYPES).map((key) => ({
        key,
        requires_back: key !== SUB_TYPES.passport,
      })),
    },
  ],
};

const documentsState = worldState(() => new Map<string, StoredDocument[]>());

/** What the customer has sent since the world began, oldest first. No picture is kept. */
export function documentsOf({ world, customer }: Resident): StoredDocument[] {
  const all = documentsState(world);
  const documents = all.get(customer.accountId) ?? [];
  all.set(customer.accountId, documents);
  return documents;
}
