export { ownValue } from './ownValue';
export { isTemplate, renderString } from './renderString';
export { TemplateError } from './tokens';
