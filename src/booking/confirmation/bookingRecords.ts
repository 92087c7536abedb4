import type { PublicProductOrder } from '../checkout/sending/checkoutSession'
import type { VisitMoney } from '../common/visitMoney'

type Id = number | string

interface NamedPerson {
  id?: Id
  full_name?: string | null
  name?: string | null
}

interface BookedAddon {
  id?: Id
  name?: string
  price?: number
}

/** When an appointment takes place, in the spellings of the back end's answers; `local_` texts are ready to be shown. */
export interface BookedTime {
  date?: string | null
  start_time?: string | null
  time?: string | null
  timezone?: string | null
  tz?: string | null
  local_date?: string | null
  local_time?: string | null
  local_start_time?: string | null
}

/** One appointment that was booked alone. Amounts are in major units. */
export interface BookedAppointment extends BookedTime, VisitMoney {
  id?: Id
  service?:
    | (BookedTime & { id?: Id; name?: string; base_price?: number; price?: number; recruiter?: NamedPerson })
    | null
  service_name?: string | null
  service_id?: Id | null
  recruiter?: NamedPerson | null
  recruiter_id?: Id | null
  /** "package" for an appointment that a package's credit paid for. */
  paid_via?: string | null
  discount_amount?: number | null
  addons?: BookedAddon[] | null
  stripe_currency?: string | null
  currency?: string | null
  display_currency?: string | null
  cancel_link?: string | null
  reschedule_link?: string | null
}

/** One of several appointments that were booked together. */
export interface BookedLine extends BookedTime, VisitMoney {
  /** The service's id. */
  id?: Id
  service_id?: Id | null
  appointment_id?: Id
  name?: string | null
  service_name?: string | null
  provider_name?: string | null
  recruiter?: NamedPerson | null
  recruiter_id?: Id | null
  paid_via?: string | null
  base_price?: number | null
  pricing?: { subtotal?: number; discount?: number; total?: number } | null
  subtotal?: number | null
  discount?: number | null
  addons?: BookedAddon[] | null
}

/** A booking as its link shows it: one appointment (under `appointment`, or the body itself) or several `services`. */
export interface PublicBookingConfirmation extends BookedAppointment {
  appointment?: BookedAppointment | null
  services?: BookedLine[] | null
  subtotal?: number | null
  discount_total?: number | null
  tip_total?: number | null
  product_order?: PublicProductOrder | null
  /** Names the tenant's currency. */
  company?: Record<string, unknown> | null
  cancellation_window_hours?: number | null
  max_cancels_per_month?: number | null
  cancellation_fee?: number | null
}
