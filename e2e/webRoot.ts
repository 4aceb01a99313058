/*
 * Gives the absolute path of the end-to-end build, whatever the working directory.
 */
import { resolve } from 'node:path';

export const webRoot = resolve(__dirname, '../dist/e2e');
