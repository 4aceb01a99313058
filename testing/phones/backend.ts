/*
 * Runs a sandbox for the process that forked it, sends what listening gave, and exits with that
 * parent.
 */
import { createSandbox } from '../../sandbox/server';

process.on('disconnect', () => process.exit());
void createSandbox().then(async (sandbox) => process.send?.(await sandbox.listen()));
