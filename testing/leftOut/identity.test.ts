/*
 * Takes sign-in, sign-up and verification through answers with gaps: no password flag, a choice
 * without a text, campaigns without a code, no tiers. The edits change the answer in place, and
 * the text at the end tells which way the app went.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { screen, waitFor } from '@testing-library/react';
import { at, fill, findButton } from '../money/steps';
import { testAnswers } from './testAnswers';

// The campaigns come from the content SDK, which has to know its address before a page asks for
// them.
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

/**
 * Shared by the two entries that spread it; they add just where to go and what to see.
 */
const withoutPassword = {
  route: 'GET /account/settings',
  // Removes the flag instead of setting it to false, so a missing one has to count as no password.
  edit: ({ result }: { result: { has_password?: boolean } }) => {
    delete result.has_password;
  },
  customer: 'empty@vorlan.test',
};

testAnswers({
  'who has no password proves by their provider who they are': {
    ...withoutPassword,
    open: at('StepUpTfaView', { stepUpScope: 'two-factor' }),
    shows: /Sign in once more with the account that you use here/,
  },
  'who has no password sets one before their provider is disconnected': {
    ...withoutPassword,
    open: at('SignInWithAppleConnectedPanel'),
    shows: /Set a password/,
  },
  'an occupation that has no text reads as its own word': {
    route: 'GET /kyc/flows/post_t2',
    // The title is a key for a text that doesn't exist. The choice therefore falls back to its
    // `const`, and `engineer` is shown as "Engineer". It replaces the whole list, so no other
    // occupation can match.
    edit({ result }) {
      const choice = { const: 'engineer', title: 'account:Occupations:Engineer' };
      result.next.data_schema.properties.occupation.oneOf = [choice];
    },
    situations: { 'demo@vorlan.test': ['profileQuestions'] },
    open: at('Onboarding', {
      screen: 'KycFlowExecutor',
      params: { flowName: 'post_t2' },
    } as never),
    steps: ['Continue', 'Engineer'],
    shows: /Engineer/,
  },
  'a campaign without a code of its own stands for its name, and one that says nothing for none': {
    route: 'GET /api/cms/data',
    // The first campaign has neither key nor value and has to be passed over without an error. The
    // second is known by its key, and `demo-invites` in small letters is accepted for it.
    edit(answer) {
      answer.dataset = [{}, { key: { value: 'DEMO-INVITES' }, value: { value: '' } }];
    },
    customer: 'empty@vorlan.test',
    open: at('AccountCreation', { screen: 'OnboardingReferralCodePanel' } as never),
    steps: [
      () => screen.findByLabelText('Referral code'),
      fill('Referral code', 'demo-invites'),
      'Apply code',
    ],
    shows: /Code applied/,
  },
  'a country without a tier table asks for nothing': {
    route: 'GET /kyc/tiers',
    // Takes the whole result away. The steps wait until no progress bar is left, so that the text
    // is read after this answer and not while it loads.
    edit: (answer) => {
      delete answer.result;
    },
    open: at('VerificationRequirements'),
    steps: [
      () => findButton('Start verification'),
      () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull()),
    ],
    shows: /We may ask for/,
  },
});
