/*
 * Remembers in each world which accounts have agreed to the trade chat's terms, and answers the
 * calls that read and accept them. The chat itself asks hasAgreed before it replies.
 */
import { getTermsOfService, updateTermsOfService } from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';

const TERMS = { product: 4353, version: 1 };

const agreedState = worldState(() => new Set<string>());

export const hasAgreed = ({ world, customer }: CustomerCall): boolean =>
  agreedState(world).has(customer.accountId);

export const termsAnswers = [
  answer(getTermsOfService, (call) => [{ ...TERMS, agreed: hasAgreed(call) }]),
  answer(updateTermsOfService, ({ world, customer, body }) => {
    // Compared as strings, so 1 and "1" both pass; the product must match as a number.
    const isCurrent = String(body.version) === String(TERMS.version);
    if (body.product !== TERMS.product || !isCurrent || !body.agreed) {
      throw new Refusal('Invalid arguments', { field: 'version' });
    }
    agreedState(world).add(customer.accountId);
    return {};
  }),
];
