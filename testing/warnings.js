const { format } = require('node:util');

/** What a screen is opened with where a function or a date is its agreed form. Others take `CallbackParam`. */
const MORE_THAN_DATA =
  /params\.(onConfirm|onPasscodeCreated|onSubmit|onSuccessEnrollment|onTargetPriceSelected|recurringOrderStartDate|setUserRewardsChoice|UNSAFE_handleSuccessNavigate) \(/;

const hasAgreedParams = (warning) =>
  warning.startsWith('Non-serializable values were found in the navigation state') &&
  warning
    .split('\n')
    .filter((line) => line.includes(' > params.'))
    .every((line) => MORE_THAN_DATA.test(line));

/** Only under Jest does the animation library hand these to the browser. */
const isOfAnimations = (warning) =>
  /^React does not recognize the `jest(AnimatedStyle|AnimatedProps|InlineStyle)` prop/.test(
    warning,
  );

const warnings = [];

for (const level of ['warn', 'error']) {
  console[level] = (...values) => {
    const warning = format(...values);
    if (!hasAgreedParams(warning) && !isOfAnimations(warning)) warnings.push(warning);
  };
}

/** A warning among thousands of lines is read by nobody. A test that expects one takes it with `jest.spyOn`. */
function tellWarnings() {
  if (warnings.length > 0) throw new Error([...new Set(warnings.splice(0))].join('\n\n'));
}

afterEach(tellWarnings);
afterAll(tellWarnings);
