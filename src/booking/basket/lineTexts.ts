import { appointmentMoment } from '@/services/shared/bookingTimes'
import type { CartLine, PackageLine, ServiceLine } from './cartLine'

const packageTitle = ({ package_name, session_qty, service_name }: PackageLine) =>
  package_name || `${session_qty}-Session ${service_name || 'Package'}`

/** What a line is called, in the basket and at the checkout. */
export function lineTitle(line: CartLine): string {
  if (line.type === 'package') return packageTitle(line)
  return line.type === 'product' ? line.name : line.service_name
}

/** When an appointment starts, on the clock of the business: "Wednesday, Mar 4, 2026 at 9:30 AM (America/Toronto)". */
export function appointmentTime(line: ServiceLine): string {
  const moment = appointmentMoment(line)
  return moment ? `${moment.longDate} at ${moment.clock} (${moment.zone})` : `${line.date} at ${line.start_time}`
}
