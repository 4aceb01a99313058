export { type DateTimeOptions, useDateTimeFormatter } from '@frontend/formatting-core';
