import type { FraudVendor, SessionOptions, SetupOptions } from './fraudVendor';

const MAX_SUBMISSIONS = 20;

let setup: SetupOptions | undefined;
let options: SessionOptions = {};
let submissions: (Partial<SetupOptions> & SessionOptions)[] = [];

/** Gathers nothing, and keeps in memory what it was last told to submit. */
export const localVendor = {
  async setupSDK(given) {
    setup = given;
  },
  async updateOptions(given) {
    options = given;
    if (!given.userIdHash) submissions = [];
  },
  async submitData() {
    submissions = [...submissions, { ...setup, ...options }].slice(-MAX_SUBMISSIONS);
  },
  getSubmissions: () => submissions,
} satisfies FraudVendor & Record<'getSubmissions', unknown>;
