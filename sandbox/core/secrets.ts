/*
 * Makes random secrets in hex, two characters for each byte.
 */
import { randomBytes } from 'node:crypto';

export const newSecret = (bytes = 24) => randomBytes(bytes).toString('hex');
