/*
 * Turns a tool's declaration into the descriptor that the registry works with, filling in what was
 * left out. The argument schema serves twice: as the JSON schema that describes the parameters,
 * and as the check on the arguments of a call.
 */
import { type ZodType, z } from 'zod';
import { readWithSchema } from './readWithSchema';
import type { FrontendToolDescriptor, JsonObject, ToolDeclaration } from './types';

export const ORVAX_ASSET_TICKER_DESCRIPTION =
  'Vorlan spot ticker (e.g. BTC, ETH, SOL). Always use the official ticker symbol—never spelled-out names like "Bitcoin", slang, or prose.';

/**
 * Passing means that the value can be read after tidying, not that it has the schema's exact form:
 * the text "100" passes for a number.
 */
export const validateWithSchema = (schema: ZodType, value: unknown): { ok: boolean } => ({
  ok: readWithSchema(schema, value) !== undefined,
});

function toParameters(schema: ZodType): JsonObject {
  // Describes the input side, so a field with a default isn't listed as required. `inline` writes
  // shared parts out in place instead of using `$ref`.
  const { $schema, additionalProperties, ...parameters } = z.toJSONSchema(schema, {
    target: 'openapi-3.0',
    reused: 'inline',
    io: 'input',
    // What a card makes of a text that is missing is no default for the agent to rely on.
    override({ zodSchema, jsonSchema }) {
      if (zodSchema._zod.def.type === 'catch') delete jsonSchema.default;
    },
  });
  return parameters;
}

/** What the registry and the capability manifest need of a tool. */
export function defineOrvaxTool(declaration: ToolDeclaration): FrontendToolDescriptor {
  const { name, description, toolClass, argsSchema, resultSchema } = declaration;
  const isRender = toolClass === 'render';
  // Also fills `supportedVersions`: version 2 without a list gives `[2]`.
  const version = declaration.version ?? 1;
  return {
    name,
    description,
    toolClass,
    capabilityKey: declaration.capabilityKey ?? name,
    advertiseInCapabilityManifestByDefault:
      declaration.advertiseInCapabilityManifestByDefault ?? isRender,
    replaySafe: declaration.replaySafe ?? isRender,
    version,
    supportedVersions: declaration.supportedVersions ?? [version],
    deprecated: declaration.deprecated ?? false,
    replacementName: declaration.replacementName,
    parameters: toParameters(argsSchema),
    argsSchema,
    resultSchema,
    validateArgs: (value) => validateWithSchema(argsSchema, value),
    validateResult: (value) => validateWithSchema(resultSchema, value),
    renderAndWait: declaration.renderAndWait,
  };
}
