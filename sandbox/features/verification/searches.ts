import {
  type AddressComponents,
  datasourceAutocomplete,
  getAddressDetails,
  getAddressPredictions,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';

const STREETS = [
  '12 Main Street',
  '48 Maple Avenue',
  '250 Market Street',
  '7 Harbour Road',
  '301 Park Lane',
];

/** The same streets run through one town of each country. */
const TOWNS: Record<string, AddressComponents | undefined> = {
  US: { city: 'Austin', province: 'TX', postal_code: '78701' },
  CA: { city: 'Toronto', province: 'ON', postal_code: 'M5H 2N2' },
  GB: { city: 'London', postal_code: 'EC1A 1BB' },
  DE: { city: 'Berlin', postal_code: '10115' },
  FR: { city: 'Paris', postal_code: '75001' },
  IT: { city: 'Milano', postal_code: '20121' },
  ES: { city: 'Madrid', postal_code: '28001' },
};

const DATASOURCES: Record<string, Record<string, string[] | undefined> | undefined> = {
  cities: {
    IT: ['Bologna', 'Firenze', 'Genova', 'Milano', 'Napoli', 'Palermo', 'Roma', 'Torino'],
    US: ['Atlanta', 'Austin', 'Boston', 'Chicago', 'Denver', 'New York', 'Portland', 'Seattle'],
  },
};

function addressesIn(country: string) {
  const town = TOWNS[country];
  if (!town) return [];
  return STREETS.map((address1, place) => ({
    id: `${country}-${place}`,
    description: [address1, ...Object.values(town)].join(', '),
    address_components: { address1, ...town },
  }));
}

const matches = (text: string, typed: unknown) =>
  String(typed ?? '')
    .toLowerCase()
    .split(/[\s,]+/)
    .every((word) => text.toLowerCase().includes(word));

function requireSession({ session_id }: { session_id?: unknown }) {
  if (!session_id) throw new Refusal('Invalid arguments');
}

export const searchAnswers = [
  answer(getAddressPredictions, ({ query, customer }) => {
    requireSession(query);
    return addressesIn(String(query.country ?? customer.country))
      .filter(({ description }) => matches(description, query.input))
      .map(({ id, description }) => ({ id, description }));
  }),
  answer(getAddressDetails, ({ query }) => {
    requireSession(query);
    const found = Object.keys(TOWNS)
      .flatMap(addressesIn)
      .find(({ id }) => id === query.id);
    if (!found) throw new Refusal('Unknown address');
    return { address_components: found.address_components };
  }),
  answer(datasourceAutocomplete, ({ path, query }) => {
    const source = DATASOURCES[path.datasource ?? ''];
    if (!source) throw new Refusal('Unknown datasource');
    return (source[String(query.country)] ?? source.IT ?? []).filter((text) =>
      matches(text, query.query),
    );
  }),
];
