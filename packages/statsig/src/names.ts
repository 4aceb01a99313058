declare global {
  /** Every name that the app asks the experiment service for. Each `flags.ts` adds its own. */
  interface DeclaredExperiments {}
}

type NameOf<Kind> = {
  [Name in keyof DeclaredExperiments]: DeclaredExperiments[Name] extends Kind ? Name : never;
}[keyof DeclaredExperiments];

export type ExperimentName = NameOf<'experiment'>;
export type GateName = NameOf<'gate'>;

/** The one door for a name that comes from outside, such as one in a rule of the content service. */
export const asExperimentName = (name: string) => name as ExperimentName;
