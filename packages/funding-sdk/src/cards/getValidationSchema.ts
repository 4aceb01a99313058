/*
 * Builds the schema of a billing address: four required texts, then a check of the postal code
 * against the country's format, which is looked up at the backend. That check is asynchronous, so
 * the schema has to be parsed asynchronously. Without a usable format the code passes, so a failed
 * look-up doesn't hold the customer up.
 */
import { z } from 'zod';
import { debounceAsync } from '../core/utils/debounceAsync';
import { getCountryInfoV2 } from '../operations';
import { requestOptions as options } from '../requestOptions';

const LOOK_UP_PAUSE_MS = 250;

/**
 * Holds promises rather than answers, so that overlapping checks of one country share a request.
 */
const lookUps = new Map<string, ReturnType<typeof getCountryInfoV2>>();

function lookUpCountry(countryCode: string) {
  const known = lookUps.get(countryCode);
  if (known) return known;
  const lookUp = getCountryInfoV2({ path: { countryCode }, options });
  lookUps.set(countryCode, lookUp);
  // A failure is no knowledge: the next check asks again.
  lookUp.catch(() => lookUps.delete(countryCode));
  return lookUp;
}

const lookUpAfterPause = debounceAsync(lookUpCountry, LOOK_UP_PAUSE_MS);

async function fitsCountry(postalCode: string, country: string): Promise<boolean> {
  try {
    const { zip_format: format } = (await lookUpAfterPause(country)).data.result;
    // With a format of \d{5}, 12345 passes and 123456 doesn't; letters match in either case.
    return !format || new RegExp(`^${format}$`, 'i').test(postalCode);
  } catch {
    return true;
  }
}

/** Of a card's billing address. Without messages, a field's issue only says that it is wrong. */
export function getValidationSchema(messages: { required?: string; postalCode?: string } = {}) {
  const text = z.string().min(1, messages.required);
  return z
    .object({ address1: text, city: text, postal_code: text, country: text })
    .superRefine(async ({ country, postal_code }, context) => {
      const postalCode = postal_code.trim();
      if (country && postalCode && !(await fitsCountry(postalCode, country)))
        context.addIssue({ code: 'custom', message: messages.postalCode, path: ['postal_code'] });
    });
}
