import './accountCreationModule';

export * from './store/accountCreationSlice';
