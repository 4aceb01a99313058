/**
 * Spanish wording of the rate badges, with the formatted rate as the amount.
 */
export default {
  'EARN.SHARED_VIEW.APR': '{{amount}} APR',
  'EARN.SHARED_VIEW.APY': '{{amount}} APY',
  'EARN.SHARED_VIEW.PROMOTION': '{{amount}} hoy',
};
