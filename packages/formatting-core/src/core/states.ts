/** Code, name and the federal number of each state and territory. */
const STATES = [
  ['AL', 'Alabama', 1],
  ['AK', 'Alaska', 2],
  ['AZ', 'Arizona', 4],
  ['AR', 'Arkansas', 5],
  ['CA', 'California', 6],
  ['CO', 'Colorado', 8],
  ['CT', 'Connecticut', 9],
  ['DE', 'Delaware', 10],
  ['DC', 'District of Columbia', 11],
  ['FL', 'Florida', 12],
  ['GA', 'Georgia', 13],
  ['HI', 'Hawaii', 15],
  ['ID', 'Idaho', 16],
  ['IL', 'Illinois', 17],
  ['IN', 'Indiana', 18],
  ['IA', 'Iowa', 19],
  ['KS', 'Kansas', 20],
  ['KY', 'Kentucky', 21],
  ['LA', 'Louisiana', 22],
  ['ME', 'Maine', 23],
  ['MD', 'Maryland', 24],
  ['MA', 'Massachusetts', 25],
  ['MI', 'Michigan', 26],
  ['MN', 'Minnesota', 27],
  ['MS', 'Mississippi', 28],
  ['MO', 'Missouri', 29],
  ['MT', 'Montana', 30],
  ['NE', 'Nebraska', 31],
  ['NV', 'Nevada', 32],
  ['NH', 'New Hampshire', 33],
  ['NJ', 'New Jersey', 34],
  ['NM', 'New Mexico', 35],
  ['NY', 'New York', 36],
  ['NC', 'North Carolina', 37],
  ['ND', 'North Dakota', 38],
  ['OH', 'Ohio', 39],
  ['OK', 'Oklahoma', 40],
  ['OR', 'Oregon', 41],
  ['PA', 'Pennsylvania', 42],
  ['RI', 'Rhode Island', 44],
  ['SC', 'South Carolina', 45],
  ['SD', 'South Dakota', 46],
  ['TN', 'Tennessee', 47],
  ['TX', 'Texas', 48],
  ['UT', 'Utah', 49],
  ['VT', 'Vermont', 50],
  ['VA', 'Virginia', 51],
  ['WA', 'Washington', 53],
  ['WV', 'West Virginia', 54],
  ['WI', 'Wisconsin', 55],
  ['WY', 'Wyoming', 56],
  ['AS', 'American Samoa', 60],
  ['GU', 'Guam', 66],
  ['MP', 'Northern Mariana Islands', 69],
  ['PR', 'Puerto Rico', 72],
  ['VI', 'U.S. Virgin Islands', 78],
] as const;

/**
 * From code to name, "TX" to "Texas". The type promises a string for whatever key is used, but a
 * code outside the table, such as "ZZ", gives undefined.
 */
export const states: Record<string, string> = Object.fromEntries(
  STATES.map(([code, name]) => [code, name]),
);
/**
 * Object keys are strings, so 48 and "48" both find "TX". The numbers carry no leading zero:
 * Alabama is "1", and "01" finds nothing.
 */
export const statesById: Record<string, string> = Object.fromEntries(
  STATES.map(([code, , id]) => [id, code]),
);

/**
 * The match is exact, including capitals and the full stops in "U.S. Virgin Islands".
 */
const codesByName = new Map<string, string>(STATES.map(([code, name]) => [name, code]));

/**
 * An empty, null or undefined name comes back as it is, and an unknown one gives undefined. A
 * caller that tests for undefined alone will therefore let "" and null through.
 */
export const getStateCodeFromName = <Name extends string | null | undefined>(name: Name) =>
  name ? codesByName.get(name) : name;

/**
 * 0 and "" stop here without a lookup; no entry has the number 0.
 */
export const getStateCodeFromId = (id: number | string | null | undefined): string | undefined =>
  id ? statesById[id] : undefined;
