import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

const today = new Date().toLocaleDateString('en-US', { dateStyle: 'medium' });

testAnswers({
  'an active plan that tells no next run keeps its day when it is changed': {
    route: 'GET /scheduled-actions',
    edit: ({ result }) => {
      for (const action of result.actions) delete action.next_occurrence;
    },
    open: at('ScheduledOrders'),
    steps: [/Every two weeks/, 'Edit order', '0', 'Review order'],
    shows: new RegExp(`Next buy(?!${today})`),
  },
});
