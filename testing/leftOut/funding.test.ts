/*
 * Walks deposits and withdrawals with answers that lack a field or carry an unexpected one. The
 * edits change the answer in place; the steps then go as far as the text that depends on it.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { screen } from '@testing-library/react';
import { enter, openFunding } from '../money/roads';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

testAnswers({
  'nothing about what a customer may do leaves the backend to decide on deposits': {
    route: 'GET /preferences',
    // Without a lifecycle there is neither a yes nor a no, and the deposit has to go on to its
    // minimum.
    edit: ({ result }) => {
      delete result.user_lifecycle;
    },
    open: openFunding('depositAsset', 'XLM'),
    shows: /2 XLM minimum/,
  },
  'a customer of whom only other things are known can withdraw': {
    route: 'GET /preferences',
    // Leaves a lifecycle that speaks of `has_balance` alone, so that silence about withdrawals
    // isn't taken for a ban.
    edit: ({ result }) => {
      if (result.user_lifecycle) result.user_lifecycle.value = { has_balance: true };
    },
    open: at('OneFunding', { entrypointDescriptor: { type: 'withdraw' } as never }),
    shows: /Bitcoin/,
  },
  'a first card can be added': {
    route: 'GET /instant/pay',
    // The methods stay but have no assets under them, so there is no card to choose and one has to
    // be added.
    edit: ({ result }) => {
      for (const method of result) method.assets = [];
    },
    open: openFunding('depositAsset', 'USD', METHOD_NAMES.CARD_PAY_DEPOSIT),
    steps: [() => screen.findByText('Pay with your card'), 'Add a card'],
    shows: /Your card number goes straight/,
  },
  'a wallet is proved by other ways than a test deposit, whatever they carry': {
    route: 'GET /travel-rule/eligibility',
    // `satoshi_test` is left as it came while the other ways get a payload. Having one therefore
    // can't be what marks a test deposit.
    edit: ({ result }) => {
      for (const way of result.verification_methods) {
        if (way.method !== 'satoshi_test') way.payload = { message: 'Sign this' };
      }
    },
    situations: { 'demo@vorlan.test': ['travelRule'] },
    open: openFunding('withdraw', 'BTC', 'Bitcoin'),
    steps: [/^Cold storage/, ...enter('0.05'), /^My own wallet/],
    shows: /Declare it/,
  },
  'a refused first withdrawal is explained': {
    route: 'GET /withdrawals/status',
    // With no status to go by, the explanation has to come from the refusal itself. The fault is
    // set after the amount is entered and just before the withdrawal is confirmed.
    edit: (answer) => {
      delete answer.result;
    },
    open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
    steps: [
      ...enter('0.1'),
      (backend) =>
        backend.fault({
          route: 'POST /withdrawals',
          status: 409,
          errors: [{ type: 'User Locked' }],
        }),
      'Confirm withdrawal',
    ],
    shows: /Withdrawals are paused on your account/,
  },
});
