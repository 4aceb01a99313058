/** @jest-environment node */
import { searchArticles } from './searchArticles';

const article = (slug: string, title: string, summary: string, topic = 'money') => ({
  slug,
  title,
  summary,
  topic,
  is_popular: false,
});

const articles = [
  article('link', 'Linking your bank', 'You sign in at your bank once.'),
  article('deposit', 'Where is my deposit?', 'A bank transfer arrives within two days.'),
  article('lightning', 'Bitcoin over Lightning', 'An invoice is paid within seconds.'),
  article('passkey', 'What is a passkey?', 'It signs you in.', 'security'),
  article('code', 'An authenticator app', 'The usual way to 2FA.', 'security'),
  article('card', 'Paying by card', 'You see the fee before you pay.', 'costs'),
  article('member', 'Your membership', 'What is in your plan.', 'costs'),
  article('borrow', 'Borrowing', 'Your crypto covers the loan.', 'costs'),
  article('tax', 'Tax forms', 'They come in February.', 'costs'),
];

test.each([
  ['My bank transfer has not arrived', 'deposit'],
  ['linking bank', 'link'],
  ['pass keys', 'passkey'],
  ['loan', 'borrow'],
  ['taxes', 'tax'],
  ['fees', 'card'],
  ['2FA', 'code'],
  ['ligthning', 'lightning'],
  ['what is the', undefined],
  ['zebra', undefined],
])('"%s" is answered by %p', (question, expected) => {
  expect(searchArticles(articles, question).best?.slug).toBe(expected);
});

test('related questions are those of the same subject that were not found', () => {
  const { others, relatedQuestions } = searchArticles(articles, 'my bank transfer');
  expect(others.map(({ slug }) => slug)).toEqual(['link']);
  expect(relatedQuestions).toEqual(['Bitcoin over Lightning']);
});
