export const shownAlert: { close?: () => void } = {};

/** Takes the alert away unanswered, as when the customer to whom it spoke has left. */
export const closeAlert = () => shownAlert.close?.();
