import { openFunding } from '../money/roads';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

testAnswers({
  'nothing about what a customer may do leaves the backend to decide on deposits': {
    route: 'GET /preferences',
    edit: ({ result }) => {
      delete result.user_lifecycle;
    },
    open: openFunding('depositAsset', 'XLM'),
    shows: /2 XLM minimum/,
  },
  'a customer of whom only other things are known can withdraw': {
    route: 'GET /preferences',
    edit: ({ result }) => {
      if (result.user_lifecycle) result.user_lifecycle.value = { has_balance: true };
    },
    open: at('OneFunding', { entrypointDescriptor: { type: 'withdraw' } as never }),
    shows: /Bitcoin/,
  },
});
