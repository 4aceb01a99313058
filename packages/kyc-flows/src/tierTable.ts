/*
 * Builds a fixed list of three tiers, each pairing the documents and fields it requires with its
 * limits. The two helpers fill in the limits, so an entry states only its fiat figures and one
 * daily crypto figure for withdrawals.
 */
import type { Tier } from '@frontend/zweb-internal-handlers';

type Figure = string | false;

/**
 * A figure left out becomes false, which differs from '0': upTo('5000.00') has a daily '5000.00',
 * with monthly and lifetime false.
 */
const upTo = (daily: Figure = false, monthly: Figure = false, lifetime: Figure = false) => ({
  daily,
  monthly,
  lifetime,
});

const limitsOf = (fiat: ReturnType<typeof upTo>, cryptoPerDay: string): Tier['limits'] => ({
  deposit: { fiat, crypto: upTo() },
  withdraw: { fiat, crypto: upTo(cryptoPerDay) },
});

/** What each tier asks for and allows, where a country has no rules of its own. */
export const TIER_TABLE: Tier[] = [
  {
    requirements: {
      documents: [],
      fields: [
        'first_name',
        'last_name',
        'country',
        'dob',
        'phone',
        'phone_type',
        'address1',
        'city',
        'postal_code',
        'province',
      ],
    },
    limits: limitsOf(upTo('0', '0', '0'), '5000.00'),
  },
  {
    requirements: {
      documents: ['Identity', 'Residence', 'IDVerification'],
      fields: ['occupation'],
    },
    limits: limitsOf(upTo('100000.00', '500000.00'), '500000.00'),
  },
  {
    requirements: { documents: ['Business'], fields: ['pep'] },
    limits: limitsOf(upTo('10000000.00', '100000000.00'), '10000000.00'),
  },
];
