import { render } from '@testing-library/react';
import { defineTexts, translationService } from '..';

const fees = defineTexts({ 'FEE.NAME': 'Fee' });
const { t, Trans, hasText } = defineTexts(
  {
    'BUY.TITLE': 'Buy {{asset, startsWithVowel}} on {{APP_TITLE}}',
    'BUY.TITLE.SHORT': 'Buy',
    'BUY.TITLE.SHORT_stock': 'Invest',
    'BUY.DAYS_one': 'In a day',
    'BUY.DAYS_other': 'In {{count}} days',
    'BUY.TERMS': '{{name}} accepts <terms>the <b>terms</b></terms>.<br/> <gone>Really.</gone>',
  },
  fees,
);

test('texts read in English before the app has started its language', () => {
  expect([
    t('BUY.TITLE', { asset: 'ETF' }),
    t('BUY.TITLE.SHORT'),
    t('BUY.TITLE.SHORT', { context: 'stock' }),
    t('BUY.DAYS', { count: 1 }),
    t('BUY.DAYS', { count: 3 }),
    t('FEE.NAME'),
    t('COMMON.CANCEL'),
  ]).toEqual(['Buy an ETF on Vorlan', 'Buy', 'Invest', 'In a day', 'In 3 days', 'Fee', 'Cancel']);
});

test('a key from outside has a text only if this table has it', () => {
  const known = ['BUY.TITLE', 'BUY.DAYS', 'FEE.NAME', 'COMMON.OK'];
  expect([...known, 'BUY', 'BUY.GONE', 'constructor'].filter(hasText)).toEqual(known);
  expect(fees.hasText('BUY.TITLE')).toBe(false);
});

test('marked spans become components, but not those that a value brings', () => {
  const { container } = render(
    <Trans
      components={{ terms: <u />, b: <b />, br: <br /> }}
      i18nKey="BUY.TERMS"
      values={{ name: '<terms>Al</terms>' }}
    />,
  );
  expect(container.innerHTML).toBe(
    '&lt;terms&gt;Al&lt;/terms&gt; accepts <u>the <b>terms</b></u>.<br> Really.',
  );
});

test('the type check refuses wrong keys and missing values, and a key that slips by is logged', () => {
  const onMissingKey = jest.spyOn(translationService, 'onMissingKey').mockImplementation();
  // @ts-expect-error no such key
  expect(t('BUY.TITEL')).toBe('BUY.TITEL');
  // @ts-expect-error the key of a table that is not included
  fees.t('BUY.TITLE.SHORT');
  // @ts-expect-error the value goes by another name
  t('BUY.TITLE', { name: 'ETF' });
  // @ts-expect-error a plural needs its count
  t('BUY.DAYS', {});
  expect(onMissingKey.mock.calls.map(([, , key]) => key)).toEqual(['BUY.TITEL', 'BUY.DAYS']);
  onMissingKey.mockRestore();
});
