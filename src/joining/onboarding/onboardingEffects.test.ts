/*
 * Drives the store through sign-in, profile, flow and document changes, then checks two things:
 * which actions the onboarding effects send in answer, and what the verification selectors make of
 * the state. Flows are built by one helper and dispatched whole, so each step replaces a status
 * the way a fresh answer would. Reloads are read back from the recorded actions by pattern, which
 * keeps unrelated actions out of the comparison.
 */
import '../../../testing/actionLog';
import { VerificationState } from '@frontend/kyc-flows';
import { setAccountProfile } from '@frontend/monorepo-user-account-legacy';
import {
  onboardingVerificationStateSelector,
  setDocuments,
  setKycFlows,
  verificationTier2Complete,
} from '@frontend/onboarding-mobile';
import type {
  DocumentVerification,
  KycFlow,
  VerificationDocuments,
} from '@frontend/zweb-internal-handlers';
import { runStore } from '../../../testing/runStore';
import { loadPtlAssets, loadSecondaryAccountData } from '../../base/appLoading/appLoadingSlice';
import {
  documentVerificationMapSelector,
  verificationStatusSelector,
} from '../../base/appLoading/verificationStatus';
import { getPtlMethodsWithDelay } from '../../trading/trade/ptlSlice';

const app = runStore();

/**
 * The order counts, since toEqual compares the arrays position by position: payment methods first,
 * then assets.
 */
const RELOAD = [getPtlMethodsWithDelay(), loadPtlAssets()];
const takeReloads = () => app.takeActions(/WITH_DELAY|PTL\/LOAD_ASSETS/);

/**
 * Each entry of due overrides the defaults, so an empty object stands for an Identity document
 * that is still needed, and no entry at all means that no document is due.
 */
const flow = (status: KycFlow['status'], ...due: Partial<DocumentVerification>[]): KycFlow => ({
  name: 'intermediate',
  title: 'intermediate',
  type: 'onboarding',
  modality: 'blocking',
  status,
  next: {
    document_verifications: {
      verifications: due.map((entry) => ({
        document_type: 'Identity',
        status: 'needed',
        ...entry,
      })),
    },
  },
});

test('trade data is loaded anew when the customer becomes fully verified', async () => {
  await app.signIn();
  // Spreads the present profile so that the tier is the only thing that changes.
  const setTier = (tier: number) =>
    app.dispatch(setAccountProfile({ ...app.getState().userAccount.accountProfile, tier }));
  setTier(2);
  expect(takeReloads()).toEqual([]);
  // Set before the tier rises, so that the requests made by the reload are among the recorded
  // calls.
  const fetch = jest.spyOn(globalThis, 'fetch');
  setTier(3);
  setTier(4);
  // Tier 3 makes the customer fully verified and tier 4 leaves them so; two changes therefore give
  // one reload.
  expect(takeReloads()).toEqual(RELOAD);
  await app.settle();
  expect(fetch.mock.calls.join()).toContain('/trades/ptl/assets/list');
});

test('trade data is loaded anew when the onboarding is done', async () => {
  await app.signIn();
  app.dispatch(setKycFlows([flow('open')]));
  app.dispatch(setKycFlows([flow('pending')]));
  // Going from open to pending does not finish the onboarding, so nothing is loaded yet.
  expect(takeReloads()).toEqual([]);
  app.dispatch(setKycFlows([flow('completed')]));
  expect(takeReloads()).toEqual(RELOAD);
});

test('only an express or starter account gets its further data with the second tier', () => {
  app.dispatch(verificationTier2Complete({ isExpress: false, isStarter: false }));
  app.dispatch(verificationTier2Complete({ isExpress: false, isStarter: true }));
  // Two actions were dispatched but one load is expected: the one with both flags false is
  // dropped.
  expect(app.takeActions(/SECONDARY/)).toEqual([loadSecondaryAccountData(false, true, true)]);
});

test.each([
  ['UNKNOWN', undefined],
  ['VERIFIED', [flow('completed')]],
  ['VERIFY', [flow('completed'), flow('open')]],
  ['DOCUMENTS', [flow('open', {})]],
  [
    'FAILED_DOCUMENTS',
    [flow('open', {}, { reason: { document_type: 'Identity', type: 'blurred', remarks: [] } })],
  ],
  ['PENDING', [flow('processing')]],
  ['UNKNOWN', [flow('blocked')]],
] as const)('the verification state is %s (%#)', (name, flows) => {
  // The first row dispatches nothing and reads the state without flows from this test; the spread
  // makes a mutable copy of the readonly row.
  if (flows) app.dispatch(setKycFlows([...flows]));
  expect(onboardingVerificationStateSelector(app.getState())).toBe(VerificationState[name]);
});

test('the verification status follows the documents', async () => {
  type Status = NonNullable<VerificationDocuments['documents_uploaded']>[number]['status'];
  const labelAfter = (...statuses: Status[]) => {
    const identity = { id: 'scan', sub_type_key: 1, type_code: 'Identity' };
    const documents_uploaded = statuses.map((status) => ({ ...identity, status }));
    app.dispatch(setDocuments({ documents_uploaded }));
    return verificationStatusSelector(app.getState());
  };
  // Without a signed-in customer there is no label, even though a document is present.
  expect(labelAfter('FAILED')).toBeUndefined();
  await app.signIn();
  expect(labelAfter()).toBe('T3-unverified');
  expect(labelAfter('FAILED')).toBe('Verification failed');
  // A failed upload does not outweigh a later one: FAILED with REVIEW reads as pending, and FAILED
  // with VERIFIED as the intermediate tier.
  expect(labelAfter('FAILED', 'REVIEW')).toBe('Verification pending');
  expect(labelAfter('FAILED', 'VERIFIED')).toBe('Intermediate tier');
});

test('an identity card is provided once its back is', () => {
  const sides = [13, 14].map((sub_type_key) => ({
    id: `${sub_type_key}`,
    sub_type_key,
    type_code: 'Identity',
    status: 'REVIEW' as const,
  }));
  const card = { code: 'Identity', sub_types: [{ key: 13, requires_back: true }] };
  const readAfter = (count: number) => {
    const documents_uploaded = sides.slice(0, count);
    app.dispatch(setDocuments({ documents_required: { 3: [card] }, documents_uploaded }));
    return documentVerificationMapSelector(app.getState());
  };
  // The card requires a back, so side 13 alone gives false; sides 13 and 14 together give true.
  expect([readAfter(1), readAfter(2)]).toEqual([{ Identity: false }, { Identity: true }]);
});
