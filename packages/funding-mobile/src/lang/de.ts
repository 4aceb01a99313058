export default {
  'FUNDING.DETAILS': 'Details',
  'FUNDING.RECURRING_DEPOSIT_FAKE_DOOR.SHEET.CTA': 'Verstanden',
};
