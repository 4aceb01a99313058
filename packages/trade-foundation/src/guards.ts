export { isDefined, isNonNullable, isNotNull } from '@frontend/guards';
