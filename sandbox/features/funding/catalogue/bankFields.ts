/*
 * Lists the fields that make up a bank account on each payment rail, put together from a few
 * shared ones. The helpers make each field required and give it a group, so that related fields
 * can be told apart from the rest. The rules are plain data: nothing is checked here.
 */
import type { FundingMethodField } from '@frontend/zweb-internal-handlers';

type Validation = FundingMethodField['validate'];

const field = (name: string, group: string, validate: Validation): FundingMethodField => ({
  name,
  group,
  required: true,
  validate,
});

/**
 * One number means an exact length: `digits(9)` asks for nine digits, `digits(4, 17)` for four to
 * seventeen.
 */
const digits = (min_length: number, max_length = min_length): Validation => ({
  type: 'digits',
  min_length,
  max_length,
});

/**
 * The pattern is passed on as it is, so it needs its own ^ and $, or a longer text that contains a
 * match would fit.
 */
const matching = (regex: string): Validation => ({ type: 'string-regex', regex });

const bank = field('bank', 'bank', { type: 'string', max_length: 60 });
/**
 * Eight characters or eleven: 'LSTBDE8L' fits without the optional last three.
 */
const bic = field('bic', 'bank', matching('^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$'));
const routing = field('routing', 'bank', digits(9));
const account = (min: number, max = min) => field('account', 'account', digits(min, max));

/** What a bank account consists of, on each rail. */
export const BANK_FIELDS = {
  ach: [
    bank,
    routing,
    account(4, 17),
    field('account_type', 'account', {
      type: 'select',
      options: [
        { value: 'checking', label: 'Checking' },
        { value: 'savings', label: 'Savings' },
      ],
    }),
  ],
  wire: [bank, routing, account(4, 17)],
  sepa: [bank, bic, field('iban', 'account', matching('^[A-Z]{2}[0-9]{2}[A-Z0-9]{11,30}$'))],
  swift: [
    field('name_on_account', 'holder', { type: 'string', max_length: 70 }),
    bank,
    bic,
    field('iban', 'account', { type: 'bankaccount-or-IBAN', min_length: 4, max_length: 34 }),
  ],
  fps: [bank, field('sort_code', 'bank', digits(6)), account(8)],
  eft: [bank, field('transit', 'bank', digits(8)), account(5, 12)],
  osko: [bank, field('bsb', 'bank', digits(6)), account(5, 9)],
} satisfies Record<string, FundingMethodField[]>;
