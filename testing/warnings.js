const { format } = require('node:util');

/** What a screen is opened with where a function is its agreed form. Others take `CallbackParam`. */
const MORE_THAN_DATA = new RegExp(
  ` > params\\.(${[
    'onConfirm',
    'onEnd',
    'onInstitutionSelected',
    'onLearnMore',
    'onPasscodeCreated',
    'onSubmit',
    'onSuccessEnrollment',
    'onSuccessfulLogin',
    'onTargetPriceSelected',
    'setUserRewardsChoice',
    'UNSAFE_handleSuccessNavigate',
  ].join('|')}) \\(`,
);

const hasAgreedParams = (warning) =>
  warning.startsWith('Non-serializable values were found in the navigation state') &&
  warning
    .split('\n')
    .filter((line) => line.includes(' > params.'))
    .every((line) => MORE_THAN_DATA.test(line));

const MEANS_NOTHING = [
  // Only under Jest does the animation library hand these to the browser.
  /^React does not recognize the `jest(AnimatedStyle|AnimatedProps|InlineStyle)` prop/,
  // An answer that comes between two steps of a test. Whether one does depends on the machine.
  /not wrapped in act\(|not configured to support act\(/,
];

const warnings = [];

for (const level of ['warn', 'error']) {
  console[level] = (...values) => {
    const warning = format(...values);
    if (!hasAgreedParams(warning) && !MEANS_NOTHING.some((known) => known.test(warning)))
      warnings.push(warning);
  };
}

/** A warning among thousands of lines is read by nobody. A test that expects one takes it with `jest.spyOn`. */
function tellWarnings() {
  if (warnings.length > 0) throw new Error([...new Set(warnings.splice(0))].join('\n\n'));
}

afterEach(tellWarnings);
afterAll(tellWarnings);
