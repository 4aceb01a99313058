/*
 * Runs the question selection and the tile normalizer on handmade records, without hooks or
 * requests.
 */
import { normalizePromotionTiles } from './promotionTiles';
import { selectQuestions } from './questions';

const wrap = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, { value }]));

test('questions are those of the page, and of the plan or of every plan', () => {
  const records = [
    { question: 'any', answer: 'a', type: 'referral' },
    { question: 'ours', answer: 'a', type: 'referral', planName: 'P' },
    { question: 'theirs', answer: 'a', type: 'referral', planName: 'Q' },
    { question: 'no answer', type: 'referral' },
    { question: 'elsewhere', answer: 'a', type: 'spin' },
  ].map(wrap);
  const ask = (planName?: string) =>
    selectQuestions(records, { type: 'referral', planName }).map(({ question }) => question);
  // For plan P the entry without a plan stays and that of Q goes; with no plan name, the plan no
  // longer narrows the list. The entry with no answer and the one of another type drop out both
  // times.
  expect(ask('P')).toEqual(['any', 'ours']);
  expect(ask()).toEqual(['any', 'ours', 'theirs']);
});

test('tiles keep their order, and leave out the links that they lack', () => {
  // A null `deeplink` counts as lacking, so the tile has no such key.
  const records = [{ id: 1, label: 'One', deeplink: null, isActive: 1 }, { id: 'two' }].map(wrap);
  expect(normalizePromotionTiles(records)).toEqual([
    { id: '1', icon: '', label: 'One', hint: '', isNew: false, isActive: true },
    { id: 'two', icon: '', label: '', hint: '', isNew: false, isActive: false },
  ]);
  expect(normalizePromotionTiles(undefined)).toEqual([]);
});
