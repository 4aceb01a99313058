import { imageAddress } from './images';

/** Brokers from which stocks can be transferred in. */
export const brokers = [
  { name: 'Halden Brokerage', logo: { url: imageAddress('halden') } },
  { name: 'Northgate Securities' },
];
