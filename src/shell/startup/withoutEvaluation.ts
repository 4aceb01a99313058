declare global {
  var __zod_globalConfig: { jitless?: boolean } | undefined;
}

// The page's policy forbids compiling texts as code, and zod would try that with each first schema.
globalThis.__zod_globalConfig = { jitless: true };

export {};
