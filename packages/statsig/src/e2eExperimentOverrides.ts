/** Launch arguments with a meaning of their own. */
const RESERVED_KEYS = [
  'APP_ID',
  'MAESTRO_NETWORK_MODE',
  'MAESTRO_TEST_NAME',
  'MAESTRO_REPLAY_SESSION_ID',
  'sessionId',
  'csrfAuth',
  'fdtId',
  'devCookie',
  'dynamicEnv',
  'DEX_PORTFOLIO_FAILURE_MODE',
];

let overrides = new Map<string, string>();

export function setE2eExperimentOverrides(variants: Record<string, string>): void {
  overrides = new Map(Object.entries(variants));
}

export const resetE2eExperimentOverrides = (): void => setE2eExperimentOverrides({});

export const getE2eExperimentOverride = (name: string): string | undefined => overrides.get(name);

/** For test builds: a launch argument forces the variant of the experiment that it names. */
export function initE2eExperimentOverridesFromLaunchArgs(
  launchArguments: Record<string, unknown> | null | undefined,
): void {
  if (!launchArguments) return;
  overrides = new Map(
    Object.entries(launchArguments).filter(
      (argument): argument is [string, string] =>
        !RESERVED_KEYS.includes(argument[0]) && typeof argument[1] === 'string',
    ),
  );
}
