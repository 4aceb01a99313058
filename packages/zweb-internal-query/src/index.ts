// An operation's query options and hook are made with its row; screens take them from here.
export * from '@frontend/zweb-internal-handlers';
