import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { type CartLine, isServiceLine } from '../../basket/cartLine'
import type { BookingConflict } from './directBooking'

/**
 * The appointments whose time somebody else has taken, by a refusal. A back end that does not say which time it refuses
 * leaves the choice to the client: then it may be any of them.
 */
export function takenLines(error: unknown, lines: CartLine[]): string[] {
  if (errorStatus(error) !== 409) return []
  const services = lines.filter(isServiceLine)
  const refused = (errorBody(error) as BookingConflict).requested_start_local?.replace('T', ' ') ?? ''
  const named = services.filter(({ date, start_time }) => refused.startsWith(`${date} ${start_time}`))
  return (named.length ? named : services).map(({ id }) => id)
}
