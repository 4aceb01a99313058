export * from './SuccessSheet';
export * from './SuccessSheetActionList';
export * from './SuccessSheetIcon';
export * from './textPieces';
