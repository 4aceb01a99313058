export { useActionButtons } from './useActionButtons';
