/*
 * Gives the drawer's parts one shared way to write times and rep names.
 */
import { useState } from 'react'
import { resolveTimezone } from '@/core/dates/zones'
import { useCrmReps } from '../crmQueries'
import { formatCrmTimestamp, repNameById } from '../records/leadDisplay'

/** How the drawer writes times and reps. */
export function useLeadWords() {
  const { names } = useCrmReps()
  // Passed as an initializer, so the zone is resolved once per mount and stays fixed.
  const [zone] = useState(resolveTimezone)
  return {
    zone,
    names,
    time: (value: unknown) => formatCrmTimestamp(value, zone),
    rep: (id: number | null | undefined) => repNameById(id, names),
  }
}
