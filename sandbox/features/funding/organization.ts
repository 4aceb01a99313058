/*
 * Answers what a member of an organization may do: start withdrawals and add addresses, but
 * execute neither. A customer outside that situation gets an empty user and no approval policies.
 */
import { getApprovalPolicies, getOrganizationUser } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { isIn } from './situations';

const MAY_START = { start: true, execute: false };

export const organizationAnswers = [
  answer(getOrganizationUser, (call) =>
    isIn(call, 'organizationMember')
      ? {
          authorized_user: {
            is_owner: false,
            flows: { withdrawal: MAY_START, withdrawal_address: MAY_START },
          },
        }
      : {},
  ),
  answer(getApprovalPolicies, (call) =>
    isIn(call, 'organizationMember') ? [{ overrides: {} }] : [],
  ),
];
