import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import type { StateObservable } from 'redux-observable';
import type { Observable } from 'rxjs';

/**
 * Sees every action after the reducers have, and dispatches what its stream emits.
 * One that only causes side effects returns a stream that emits nothing.
 */
// biome-ignore lint/suspicious/noExplicitAny: each effect names the part of the root state it reads
export type Effect<State = any> = (
  action$: Observable<UnknownAction>,
  state$: StateObservable<State>,
) => Observable<UnknownAction>;

export type EffectList = readonly (Effect | EffectList)[];

export interface ModuleConfiguration {
  // biome-ignore lint/suspicious/noExplicitAny: a reducer takes only the state of its own slice
  reducers?: Record<string, Reducer<any>>;
  effects?: EffectList;
  /** Those of its effects without which no screen can be drawn, or that hear what comes from outside. */
  firstEffects?: EffectList;
  /** Loads the flat table of each locale but English, whose texts come with their code. */
  translations?: Record<string, () => Promise<{ default: Record<string, string> }>>;
  featureFlags?: Record<string, unknown>;
  experiments?: readonly unknown[];
}

export type ModuleAccessor<Configuration> = <Key extends keyof Configuration>(
  key: Key,
) => Configuration[Key];

interface Module {
  factory: (settings: never) => ModuleConfiguration;
  configuration?: ModuleConfiguration;
}

export function createModuleManager() {
  const modules = new Map<string, Module>();
  let settingsByName: Record<string, unknown> | undefined;
  /** Of all modules, by key: each flag that a screen reads asks for them. */
  const values = new Map<keyof ModuleConfiguration, unknown[]>();

  function configurationOf(name: string): ModuleConfiguration {
    const module = modules.get(name);
    if (!module || !settingsByName) throw new Error(`Module "${name}" is not configured yet`);
    module.configuration ??= module.factory(settingsByName[name] as never);
    return module.configuration;
  }

  return {
    /** Packages call this as they load; the accessor works once the app has called `configure`. */
    defineModule<Settings, Configuration extends object>(
      name: string,
      factory: (settings: Settings) => Configuration & ModuleConfiguration,
    ): ModuleAccessor<Configuration> {
      if (modules.has(name)) throw new Error(`Module "${name}" is defined twice`);
      modules.set(name, { factory });
      values.clear();
      return (key) => (configurationOf(name) as Configuration)[key];
    },

    /** Must run before the store is first read, or the store misses reducers and effects. */
    configure(settings: Record<string, unknown>): void {
      settingsByName = settings;
      for (const module of modules.values()) module.configuration = undefined;
      values.clear();
    },

    getValuesForAllModules<Key extends keyof ModuleConfiguration>(
      key: Key,
    ): readonly NonNullable<ModuleConfiguration[Key]>[] {
      const found =
        values.get(key) ??
        [...modules.keys()].flatMap((name) => {
          const value = configurationOf(name)[key];
          return value === undefined ? [] : [value];
        });
      values.set(key, found);
      return found as NonNullable<ModuleConfiguration[Key]>[];
    },
  };
}

export const moduleManager = createModuleManager();
