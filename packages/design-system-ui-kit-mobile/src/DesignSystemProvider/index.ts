export * from './DesignSystemProvider';
