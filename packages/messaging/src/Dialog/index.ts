export { Dialog, type DialogScreenProps, type DialogSheetProps } from './Dialog';
