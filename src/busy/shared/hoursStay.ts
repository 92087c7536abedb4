/** Said once a shift has another owner or other hours. */
export const HOURS_STAY = 'Bookable hours do not move with a shift: change them under “Available Slots”.'
