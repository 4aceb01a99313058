/*
 * Defines the first verification of a customer, from personal data and address to tax number,
 * identity document and review. The schemas are built per run, because the latest birthday depends
 * on the world's clock and the address and tax fields on the customer's country. Trading is barred
 * until the flow is completed, and completion writes the address back to the customer.
 */
import { FlowNames, FlowTitles, KycTags } from '@frontend/kyc-flows/table';
import type { KycDataSchema } from '@frontend/zweb-internal-handlers';
import { isIn } from '../../account/situations';
import { countryInfoOf, hasPostalCodes } from '../../meta/answers';
import { COMPLETED, defineFlow, REVIEW_MS, type Run } from '../defineFlow';
import { asks, choiceOf, introduced, occupation, refuseUnissuedSsn, ssn } from '../form';

const REVIEW = 'intermediate_review';
const AGE_OF_MAJORITY = 18;

const line: KycDataSchema = { type: 'string', maxLength: 80 };

/**
 * Uses the world's time, not the machine's, so the limit moves with the sandbox clock. If it is
 * 2025-06-15 there, the result is `2007-06-15`: whoever was born that day is 18 today and passes.
 */
function latestBirthday({ world }: Run): string {
  const date = new Date(world.now());
  date.setUTCFullYear(date.getUTCFullYear() - AGE_OF_MAJORITY);
  return date.toISOString().slice(0, 10);
}

function addressIn(country: string): KycDataSchema {
  // The group around `zip_format` keeps both anchors on the whole of it: `a|b` becomes
  // `^(?:a|b)$`, while `^a|b$` would let longer codes through. A country without a format gets
  // only the limit on length, and one without provinces gets no province field.
  const { zip_format, provinces } = countryInfoOf(country);
  const names = Object.values(provinces).map(({ abbr, name }) => [abbr, name]);
  return asks(
    {
      address1: { ...line, format: 'address' },
      address2: line,
      city: line,
      ...(names.length > 0 && { province: choiceOf(Object.fromEntries(names)) }),
      ...(hasPostalCodes(country) && {
        postal_code: { ...line, ...(zip_format && { pattern: `^(?:${zip_format})$` }) },
      }),
    },
    ['address2'],
  );
}

/** The verification that every new customer goes through. */
export const intermediate = defineFlow({
  name: FlowNames.Intermediate,
  type: 'onboarding',
  modality: 'non-blocking',
  barsTrading: true,
  grants: { tags: [KycTags.Funding] },
  givenTo(resident) {
    // Has to be asked first: a pending customer starts at the review, with the earlier steps
    // behind them. The others start at the first step if they still need verification, and
    // otherwise have completed the flow.
    if (isIn(resident, 'verificationPending')) return REVIEW;
    return isIn(resident, 'unverified') || resident.customer.needsVerification || COMPLETED;
  },
  steps: [
    {
      title: 'pii',
      ui: introduced('Tell us about yourself', 'Enter your details as they stand on your ID.'),
      schema: (run) =>
        asks({
          first_name: line,
          last_name: line,
          dob: { type: 'string', format: 'date', maxDate: latestBirthday(run) },
          phone: { type: 'string', format: 'phone' },
        }),
    },
    {
      title: 'address',
      ui: introduced('Where do you live?', 'Your home address. We can’t accept a P.O. box.'),
      schema: ({ customer }) => addressIn(customer.country),
      // Finds `PO Box 12` as well as `p.o. box 12`, in any case, and names the field so that the
      // message lands on it.
      refuse: ({ answers }) =>
        /\bp\.? ?o\.? box\b/i.test(String(answers.address1))
          ? { field: 'address1', msg: 'A P.O. box is no home address' }
          : undefined,
    },
    {
      title: 'tax_number',
      ui: introduced('Your tax number', 'The law requires us to ask. We store it encrypted.'),
      schema: ({ customer }) =>
        asks({
          ...(customer.country === 'US'
            ? { ssn }
            : { tax_id: { ...line, title: 'Tax identification number', minLength: 5 } }),
          occupation,
        }),
      refuse: refuseUnissuedSsn,
    },
    { title: FlowTitles.IntermediateDocuments, documents: ['Identity'] },
    {
      title: REVIEW,
      status: 'pending',
      // The situation lasts until a control ends it.
      waitMs: (run) => (isIn(run, 'verificationPending') ? Number.POSITIVE_INFINITY : REVIEW_MS),
    },
  ],
  // A customer who started at the review may have given no address, so what is missing leaves the
  // old value in place.
  onCompleted({ customer, answers }) {
    if (typeof answers.city === 'string') customer.city = answers.city;
    if (typeof answers.postal_code === 'string') customer.postalCode = answers.postal_code;
    const provinces = Object.values(countryInfoOf(customer.country).provinces);
    // The form answers with the abbreviation but the customer holds the full name, hence the
    // lookup. Without a match the province stays as it was.
    customer.province =
      provinces.find(({ abbr }) => abbr === answers.province)?.name ?? customer.province;
  },
});
