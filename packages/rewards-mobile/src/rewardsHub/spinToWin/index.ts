export * from './CalendarCard';
export * from './cards';
export * from './RewardsHubCalendar';
