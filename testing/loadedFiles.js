const { tmpdir, userInfo } = require('node:os');
const { join } = require('node:path');

/** The checkouts of one machine share it, as they do what Jest has compiled. */
const folder = join(tmpdir(), `vorlan-loaded-files-${userInfo().username}`);

/** Where it stands which of our files a unit test needed when it last passed, one on each line. */
exports.recordOf = (test) => join(folder, `${test.replace(/[\\/]/g, '+')}.txt`);
