export * from './downloads';
export * from './exportVocabulary';
export * from './historyExports';
export * from './reportLists';
