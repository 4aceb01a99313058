import { imageAddress } from './images';

/** Brokers from which stocks can be transferred in. */
export const brokers = [
  {
    name: 'Halden Brokerage',
    logo: { url: imageAddress('halden') },
    number: '0512',
    account_number_example: 'HB-1234567',
  },
  { name: 'Northgate Securities', number: '0417', account_number_example: '12345678' },
  { name: 'Pinebrook Direct', number: '0733' },
  // Its number has to be asked for.
  { name: 'Ridgeline Invest' },
];

export const transferPromotions = [
  {
    copy: 'We refund up to $75 of what your broker charges for the transfer.',
    url: 'https://vorlan.example/stock-transfers',
  },
];
