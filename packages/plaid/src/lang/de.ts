export default {
  'LOCAL_PLAID.LEAVE': 'Verlassen',
};
