export default {
  'CHART.INTERVALS.1Y': '1J',
  'CHART.INTERVALS.5Y': '5J',
  'CHART.INTERVALS.ALL': 'MAX',
};
