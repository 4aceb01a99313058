/*
 * Holds the manifest of tools, the handshake derived from it and the keys that were refused.
 * Construction and `refresh` take the manifest from the config and then build the handshake, while
 * `reject` switches tools off in the manifest held here. A refusal lasts until the next `refresh`.
 */
import { deviceInfo } from '@frontend/device-info';
import type { CapabilityManifest } from '../tools/types';
import type { OrvaxCompatibilityHandshake } from '../transport/commandClient';
import type { OrvaxFeatureFlags } from './types';

export interface CapabilityConfig {
  getCapabilityManifest: () => CapabilityManifest;
  getCompatibilityHandshake?: (
    manifest: CapabilityManifest,
  ) => OrvaxCompatibilityHandshake | undefined;
}

export const createOrvaxCompatibilityHandshake = (
  { version, toolContractVersion }: CapabilityManifest,
  featureFlags: OrvaxFeatureFlags,
): OrvaxCompatibilityHandshake => ({
  appVersion: deviceInfo.appVersion,
  manifestVersion: version,
  toolContractVersion,
  featureFlags,
});

/** What the app offers the agent, less what the backend has refused. */
export class CapabilityState {
  manifest: CapabilityManifest;
  handshake: OrvaxCompatibilityHandshake;
  rejected: readonly string[] = [];
  readonly #config: CapabilityConfig;
  readonly #featureFlags: OrvaxFeatureFlags;

  constructor(config: CapabilityConfig, featureFlags: OrvaxFeatureFlags) {
    this.#config = config;
    this.#featureFlags = featureFlags;
    this.manifest = config.getCapabilityManifest();
    this.handshake = this.#createHandshake();
  }

  #createHandshake(): OrvaxCompatibilityHandshake {
    // The config's own handshake goes first; the default one is built if there is no such function
    // or it returns undefined.
    return (
      this.#config.getCompatibilityHandshake?.(this.manifest) ??
      createOrvaxCompatibilityHandshake(this.manifest, this.#featureFlags)
    );
  }

  refresh(): void {
    this.manifest = this.#config.getCapabilityManifest();
    // This reads `this.manifest`, so it has to come after the line above, or the handshake would
    // describe the old manifest.
    this.handshake = this.#createHandshake();
    this.rejected = [];
  }

  reject(keys: readonly string[] | undefined): void {
    if (!keys) return;
    // The new keys replace the earlier ones, but a tool that is already off stays off, since
    // `isOn` is checked too.
    this.rejected = [...keys];
    const tools = Object.entries(this.manifest.tools).map(([key, isOn]) => [
      key,
      isOn && !keys.includes(key),
    ]);
    // A new object is made, so the manifest that the config handed out isn't changed.
    this.manifest = { ...this.manifest, tools: Object.fromEntries(tools) };
  }
}
