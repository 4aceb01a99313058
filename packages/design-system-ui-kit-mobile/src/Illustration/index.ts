export * from './Illustration';
export * from './TransparentVideo';
