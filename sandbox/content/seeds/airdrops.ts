import { imageAddress } from './images';
import { inDays } from './times';

export const airdrops = [
  {
    _id: 'airdrop-sol-spring',
    _type: 'airdrop',
    name: 'Spring drop',
    description: 'Trade SOL for 100 dollars or more and share in a drop of 20,000 USDG.',
    draft: false,
    deadline: inDays(12),
    drop_date: inDays(20),
    airdrop_asset: 'USDG',
    task_asset: 'SOL',
    assets: ['SOL', 'USDG'],
    tasks: [
      { _key: 'membership', task_type: 'subscription_required' },
      {
        _key: 'volume',
        task_type: 'trade',
        trade_task_type: 'min',
        trade_amount: 100,
        trade_start_date: inDays(-3),
      },
    ],
    banner: {
      image: imageAddress('airdrop-spring'),
      title: 'Spring drop',
      description: 'Trade SOL, share 20,000 USDG',
    },
  },
  {
    _id: 'airdrop-link-autumn',
    _type: 'airdrop',
    name: 'Autumn drop',
    description: 'Hold 5 LINK until the end of the campaign.',
    draft: true,
    deadline: inDays(60),
    drop_date: inDays(70),
    airdrop_asset: 'LINK',
    task_asset: 'LINK',
    assets: ['LINK'],
    tasks: [{ _key: 'hold', task_type: 'hold', hold_amount: 5 }],
  },
];
