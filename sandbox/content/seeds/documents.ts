import { imageAddress } from './images';
import { paragraph } from './richText';
import { supportDocuments } from './supportArticles';

/** Documents of content components, found by key or tag. */
export const documents = [
  {
    key: 'home-banner',
    name: 'Home banner',
    tags: [{ name: 'home' }, { name: 'banner' }],
    structure: [
      {
        _key: 'picture',
        _type: 'contentImage',
        url: imageAddress('auto-earn'),
        alt: 'Hills at night',
        aspectRatio: 2.4,
      },
      {
        _key: 'title',
        _type: 'contentText',
        style: 'title',
        text: 'Your money, still working while you sleep',
      },
      {
        _key: 'body',
        _type: 'contentText',
        text: [
          paragraph(
            'Turn on Auto Earn and idle balances collect rewards every week. [See the rates](https://vorlan.example/earn).',
          ),
        ],
      },
      {
        _key: 'start',
        _type: 'contentButton',
        label: 'Turn on Auto Earn',
        url: 'vorlan://earn',
      },
    ],
  },
  {
    key: 'content-sdk-mobile-demo',
    name: 'Content demo',
    tags: [{ name: 'demo' }],
    structure: [
      {
        _key: 'title',
        _type: 'contentText',
        style: 'title',
        text: 'Shown in {{ countryCode }}',
      },
      {
        _key: 'conditional',
        _type: 'contentConditionalContent',
        children: [
          {
            _key: 'belgium',
            _type: 'contentText',
            condition: '{{ countryCode == "BE" }}',
            text: 'Transfers from a Belgian bank usually arrive within a few seconds.',
          },
          {
            _key: 'elsewhere',
            _type: 'contentText',
            condition: '{{ countryCode != "BE" }}',
            text: 'Most bank transfers arrive on the next working day.',
          },
        ],
      },
      {
        _key: 'experiment',
        _type: 'contentExperiment',
        flagKey: 'demo_button',
        variations: ['off', 'short', 'long'].map((variationKey) => ({
          _key: variationKey,
          _type: 'contentVariation',
          variationKey,
          children: [
            {
              _key: `${variationKey}-button`,
              _type: 'contentButton',
              label: variationKey === 'long' ? 'See how deposits work' : 'How it works',
              function_onPress: 'on-view',
              arguments_function_onPress: [{ key: 'country', value: '{{ countryCode }}' }],
            },
          ],
        })),
      },
    ],
  },
  ...supportDocuments,
];
