export default {
  'LOCAL_IDENTITY_CHECK.LEAVE': 'Quitter',
};
