import type { StaffRequest } from '../business/staffRoutes'

/** Whether a filter of the query, if it is set, names this value. */
export const admits = (filter: string | undefined, value: unknown) => !filter || filter === String(value)

/** Whether some days touch the query's `start_date` to `end_date`. */
export const touchesRange = ({ start_date, end_date }: StaffRequest['query'], first: string, last: string) =>
  (!start_date || last >= start_date) && (!end_date || first <= end_date)
