/**
 * Turns the values of a personal-data form into the flat record that is sent to the backend.
 * Names, codes and numbers pass through a filter that drops empty values, while the address and
 * the region are added after it, so that their empty strings survive. Dates, phone numbers and
 * addresses are reshaped on the way.
 */
export interface PiiFormValues {
  firstName?: string;
  lastName?: string;
  ssn?: string;
  partialSSN?: string;
  /** Its lines, separated by line breaks. */
  address?: string;
  postCode?: string;
  dateOfBirth?: Date;
  areaCode?: string;
  phoneNumber?: string;
  city?: string;
  occupationTitleId?: string;
  country?: string;
  region?: string | null;
}

export type PiiPayload = Record<string, string | undefined>;

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The day as the device's calendar has it. */
const toDay = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

function toAddressLines(address: string) {
  // The first two lines keep their places and the rest share the third: 'a\nb\nc\nd' gives 'a',
  // 'b' and 'c d'.
  const [address1, address2 = '', ...rest] = address.split(/\r?\n/);
  return { address1, address2, address3: rest.join(' ') };
}

/** Of the record that the backend holds, only the names are sent again. */
export function buildPiiPayload(values: PiiFormValues, existing?: PiiPayload): PiiPayload {
  const { ssn, address, dateOfBirth, areaCode, phoneNumber, region } = values;
  // A stored record without first_name counts as no record, even if it has a last_name.
  const names = existing && 'first_name' in existing ? existing : {};
  const fields = {
    first_name: values.firstName || names.first_name,
    last_name: values.lastName || names.last_name,
    ssn,
    partial_govtid: ssn ? ssn.slice(-4) : values.partialSSN,
    postal_code: values.postCode,
    dob: dateOfBirth && toDay(dateOfBirth),
    ...(areaCode && phoneNumber && { phone: `+${areaCode} ${phoneNumber}`, phone_type: 'M' }),
    city: values.city,
    occupation: values.occupationTitleId,
    country: values.country,
  };
  return {
    ...Object.fromEntries(Object.entries(fields).filter(([, value]) => value)),
    ...(address && toAddressLines(address)),
    ...(region != null && { province: region }),
  };
}
