import type { Booking } from '../business/bookings'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'
import { dayOf, minutes } from '../core/zoneDay'
import { checkoutRulesOf, settingsOf } from './data'

type Change = 'cancel' | 'reschedule'

/** A booking that its client has cancelled or moved. What the desk does for a client is not counted. */
interface SelfServiceChange extends OfTenant {
  client_email: string
  change: Change
  /** "yyyy-MM", on the clock of the business. */
  month: string
}

declare module '../core/store' {
  interface Tables {
    self_service_changes: SelfServiceChange
  }
}

/** A window or a limit of 0 is none. */
function policyOf(backend: Backend, companyId: number, change: Change) {
  if (change === 'cancel') {
    const rules = checkoutRulesOf(backend, companyId)
    return { hours: rules.cancellation_window_hours, limit: rules.max_cancels_per_month, verb: 'cancelled' }
  }
  const { workspace } = settingsOf(backend, companyId)
  return { hours: workspace.reschedule_window_hours, limit: workspace.max_reschedules_per_month, verb: 'moved' }
}

/** Refuses a client's change that the tenant's policy does not allow. Call `count` on the result once it is made. */
export function permitSelfService(backend: Backend, { company_id, start, ...booking }: Booking, change: Change) {
  const { store } = backend
  const changes = store.table('self_service_changes')
  const { hours, limit, verb } = policyOf(backend, company_id, change)
  const present = backend.now().toMillis()
  const month = dayOf(present, store.table('companies').get(company_id)?.timezone ?? 'UTC').date.slice(0, 7)
  const client_email = booking.client_email.toLowerCase()
  const earlier = changes.list(
    (row) =>
      row.company_id === company_id &&
      row.client_email === client_email &&
      row.change === change &&
      row.month === month,
  )

  function deny(reason: string) {
    const words = `${reason} Please call us.`
    refuse(403, change === 'cancel' ? { policy_message: words } : words)
  }
  if (Date.parse(start) <= present) deny('This visit has begun already.')
  if (hours && Date.parse(start) < present + minutes(60 * hours))
    deny(`Bookings can be ${verb} until ${hours} hours before they start.`)
  if (limit && earlier.length >= limit) deny(`You have ${verb} as many bookings as a month allows (${limit}).`)

  return { count: () => void changes.insert({ company_id, client_email, change, month }) }
}
