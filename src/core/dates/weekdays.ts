/** The keys of a recurring shift's days as well as their labels; Sunday is the first. */
export const weekdayShortNames = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const
