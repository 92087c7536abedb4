/** The window event on which availability calendars load anew. */
export const SLOTS_REFRESH_EVENT = 'slots:refresh'

/** Call it when a booking's status, time, service or employee has changed. */
export const signalSlotsRefresh = () => void window.dispatchEvent(new Event(SLOTS_REFRESH_EVENT))
