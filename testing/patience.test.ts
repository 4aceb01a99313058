/*
 * Checks what a failed search tells: the query's own words, then the page as a person would read
 * it, with the route's name above. A fixed page covers a heading, a link within a text, a field,
 * an alert and two buttons, and leaves out what the style sheet hides. Both kinds of search are
 * tried, since one that waits builds its message on another path than one that looks once.
 */
import { findByText, getByRole } from '@testing-library/dom';
import { nameRouteBy } from './describePage';

const PAGE = `
  <style>.far { display: none }</style>
  <div class="far">The screen below</div>
  <div>
    <h1>Sell <span>Bitcoin</span></h1>
    <div>You have <a>0.5 BTC</a> left</div>
    <input aria-label="Amount" value="12" />
    <div role="alert"><div>Too much</div></div>
    <div role="button" aria-label="Help"></div>
    <button disabled><span>Review</span></button>
  </div>`;

const SHOWN = `The page of the route "Sell" shows:
  [heading] Sell Bitcoin
  You have [link] 0.5 BTC left
  [field] Amount: "12"
  [alert] Too much
  [button] Help
  [button, disabled] Review`;

test('what is not found is told with the route and the texts of the page, once', async () => {
  document.body.innerHTML = PAGE;
  nameRouteBy(() => 'Sell');
  const messageOf = (error: Error) => error.message;

  // One search serves both checks: a promise that has failed gives the same error each time it is
  // awaited.
  const search = findByText(document.body, 'Buy', {}, { timeout: 100 });
  expect(await search.then(String, messageOf)).toMatch(
    /^Unable to find an element with the text: Buy/,
  );
  // Cut at the empty lines, the message must have exactly one part after the query's own words. A
  // page that was added twice would make two.
  expect((await search.then(String, messageOf)).split('\n\n').slice(1)).toEqual([SHOWN]);

  const press = () => getByRole(document.body, 'button', { name: 'Buy' });
  expect(press).toThrow(`with the role "button" and name "Buy"\n\n${SHOWN}`);
});

test('a long page is told by its beginning and its end', () => {
  document.body.innerHTML = Array.from({ length: 200 }, (_, row) => `<p>Row ${row}</p>`).join('');
  // Forty rows stay at either end, 0 to 39 and 160 to 199, which leaves 200 - 80 = 120 to be
  // counted.
  expect(() => getByRole(document.body, 'alert')).toThrow(
    /Row 0\n.*Row 39\n {2}… 120 more …\n {2}Row 160\n.*Row 199$/s,
  );
});
