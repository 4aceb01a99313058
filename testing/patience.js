// `waitFor` and `findBy…` give up after a second, which a busy machine can spend on one render.
if (typeof window !== 'undefined') {
  require('@testing-library/dom').configure({ asyncUtilTimeout: 15_000 });
}
