export default {
  'LOCAL_PLAID.LEAVE': 'Quitter',
};
