import type { FastifyInstance } from 'fastify';
import { defineFeature } from '../../core/feature';
import { standInPage } from '../../core/standInPage';

// Replaced, not followed: the step back that closes the survey's sheet would undo a followed link.
const FORM = `<form onsubmit="location.replace('?answer=given'); return false"><label>How do you like the app?
<input required autocomplete="off"></label><button>Send</button></form>
<p><small>This page stands in for the survey service’s own.</small></p>`;

/** Keeps nothing: the answers are the survey service's business. */
function addSurveyPage(server: FastifyInstance): void {
  server.get<{ Querystring: { answer?: string } }>(
    '/sandbox/survey/:id',
    async ({ query }, reply) => {
      reply.type('text/html');
      return query.answer
        ? standInPage('Thank you', '<p>Your answer helps us.</p>')
        : standInPage('Your opinion', FORM);
    },
  );
}

export const surveys = defineFeature({ routes: addSurveyPage });
