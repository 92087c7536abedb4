import { toZonedIso } from '@/core/dates/timezoneUtils'
import { momentInZone, toldMoment, viewerTimezone, type ZonedMoment } from '@/core/dates/zonedMoment'

type MaybeText = string | null | undefined

/** What tells when an appointment starts: an instant, or a wall-clock time in the appointment's own zone. */
export interface AppointmentTime {
  start_utc?: MaybeText
  date?: MaybeText
  start_time?: MaybeText
  timezone?: MaybeText
}

export const startInstant = ({ start_utc, date, start_time, timezone }: AppointmentTime): string | null =>
  start_utc || toZonedIso(date, start_time, timezone || viewerTimezone())

/** When an appointment starts, on the clock of its own zone: as the back end tells it, and worked out only where it does not. */
export function appointmentMoment(appointment: AppointmentTime): ZonedMoment | null {
  const { date, start_time, timezone } = appointment
  const isTold = date && start_time && timezone
  return isTold ? toldMoment(date, start_time, timezone) : momentInZone(startInstant(appointment), timezone)
}
