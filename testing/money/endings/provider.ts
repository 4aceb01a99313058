import { shows } from '../steps';
import { later, MINUTE_MS, type Way } from './reachesItsEnds';

let mockAnswer: string | undefined;

jest.mock('../../../packages/linking/src/openProviderPage', () => ({
  async openProviderPage(url: string) {
    if (!mockAnswer) return undefined;
    const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
    const page = await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?${mockAnswer}`);
    return /answer: '(.+?)'/.exec(await page.text())?.[1];
  },
}));

// Outside a development build, nothing could be approved.
jest.mock('../../../packages/linking/src/providerStandIn', () => ({
  ...jest.requireActual('../../../packages/linking/src/providerStandIn'),
  standInForProvider: (page: object) => page,
}));

/** What the customer does on the page of whoever moves the money; without it, they close the page. */
export const answer = (text?: string) => () => {
  mockAnswer = text && `answer=${text}`;
};

/** Approved on a page that the last button opens. */
export const approved = (
  press: string,
  told: { refused: RegExp; left: RegExp; expired?: RegExp },
): Way['endings'] => ({
  arrives: {
    by: [answer('approve'), press],
    says: /is in your portfolio/,
    leaves: 'arrived',
  },
  'is refused': {
    by: [answer('refuse'), press],
    says: told.refused,
    leaves: 'failed',
    receipt: /wasn’t approved/,
  },
  'is left half-way': {
    by: [answer(), press, () => shows(told.left), later(11 * MINUTE_MS)],
    says: told.expired ?? told.left,
    leaves: 'failed',
    receipt: /wasn’t approved/,
  },
});
