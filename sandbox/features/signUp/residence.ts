/*
 * Stores where a customer lives and derives the currency and the referral enrolment from it. All
 * checks throw before the first field is written, so a refused call leaves the customer as they
 * were.
 */
import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy/quotes';
import { updateProfile } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { countryInfoOf, riskOf } from '../meta/answers';
import { storedBy } from '../preferences/answers';
import { enrol, findInvitation } from '../referrals/enrolments';
import { ELIGIBLE_REGIONS } from '../referrals/plans';
import { isVerified } from '../verification/standing';

export const residenceAnswers = [
  answer(updateProfile, (call) => {
    const { world, customer, body } = call;
    // From then on, the documents say where the customer lives.
    if (isVerified(call)) throw new Refusal('Permission denied', { status: 403 });
    const country = String(body.country);
    if (!/^[A-Z]{2}$/.test(country)) throw new Refusal('Invalid arguments', { field: 'country' });
    const { provinces } = countryInfoOf(country);
    const province = findIn(provinces, body.province);
    // A country without provinces passes with none, while "US" alone is refused because it has
    // some.
    if (!province && Object.keys(provinces).length > 0) {
      throw new Refusal('Invalid arguments', { field: 'province' });
    }
    // Only the US is judged by province, under a key such as "US_" and the abbreviation.
    if (riskOf(country === 'US' ? `US_${province?.abbr}` : country).restricted) {
      throw new Refusal('Restricted region');
    }
    const invitation = body.reward_code ? findInvitation(world, body.reward_code) : undefined;
    if (invitation?.referrer === customer) throw new Refusal('Own referral code');
    // "DE" stays as it is, while a province is added after a colon, unlike in the key above.
    const place = province ? `${country}:${province.abbr}` : country;
    if (invitation && !ELIGIBLE_REGIONS.includes(place)) {
      throw new Refusal('Referral code not eligible');
    }
    customer.country = country;
    customer.province = province?.name;
    customer.currency = DEFAULT_QUOTES[country] ?? 'USD';
    storedBy(world, customer).set('global.display_currency', customer.currency);
    // An invitation that gets here has an eligible region. Without one, only customers outside
    // those regions are enrolled.
    if (invitation || !ELIGIBLE_REGIONS.includes(place)) enrol(world, customer, invitation);
    return {};
  }),
];
