/*
 * Joins the support desk's pages, call routes, answers and situations into one feature. Its
 * control finds the customer by e-mail and writes to that customer's account, using the same
 * function as the desk's own routes.
 */
import { defineFeature } from '../../core/feature';
import { requireCustomer } from '../../seeds/customers';
import { supportAnswers } from './answers';
import { addCallRoutes, callSituations } from './calls';
import { writeToCustomer } from './desk';
import { addSupportPages } from './routes';
import { situations } from './situations';

export const support = defineFeature({
  answers: supportAnswers,
  controls: {
    /** The desk's agent writes to the customer. */
    writeFromSupport: (world, { email, text }: { email: string; text: string }) =>
      writeToCustomer(world, requireCustomer(world, email).accountId, text),
  },
  routes(server, world) {
    addSupportPages(server, world);
    addCallRoutes(server, world);
  },
  situations: { ...situations, ...callSituations },
});
