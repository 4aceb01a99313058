export * from './interacModuleConfig';
export * from './operations';
