export default {
  'COMMON.CANCEL': 'Belay that',
  'COMMON.COMING_SOON': 'On the horizon',
  'COMMON.CONTACT_SUPPORT': 'Hail the crew',
  'COMMON.ERROR': 'Shiver me timbers, that went wrong',
  'COMMON.GOT_IT': 'Aye aye',
  'COMMON.GO_BACK': 'Turn about',
  'COMMON.LEARN_MORE': 'Read the map',
  'COMMON.OK': 'Aye',
  'COMMON.RETRY': 'Have another go',
  'COMMON.SEE_ALL': 'Behold the whole haul',
  'COMMON.SHOW_MORE': 'More loot',
  'COMMON.UNAVAILABLE': 'Lost at sea',
};
