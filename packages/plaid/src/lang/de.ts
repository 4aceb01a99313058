export default {
  'LOCAL_PLAID.BODY':
    'Das steht für Plaid, wo du dich bei deiner Bank anmelden oder bestätigen würdest, wer du bist. Wähle, wie es ausgeht.',
  'LOCAL_PLAID.FAIL': 'Fehlschlagen',
  'LOCAL_PLAID.LEAVE': 'Verlassen',
  'LOCAL_PLAID.PASS': 'Gelingen',
  'LOCAL_PLAID.TITLE': 'Plaid',
};
