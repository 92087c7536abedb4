import type { OfTenant } from '../../core/store'

/** A hosted page on which a client pays an amount that the desk has named. */
export interface PaymentLink extends OfTenant {
  /** Opens the page without a session. */
  token: string
  client_id: number
  appointment_id: number | null
  amount_cents: number
  /** What the booking owed when the link was made. */
  due_cents?: number
  currency: string
  reason: string | null
  description: string
  status: 'open' | 'paid' | 'void' | 'failed'
  created_at: string
}

declare module '../../core/store' {
  interface Tables {
    payment_links: PaymentLink
  }
}

declare module '../../business/bookings' {
  interface Booking {
    manager_note?: string
    /** Taken by phone, and confirmed only once the client has paid. */
    awaits_payment?: boolean
  }
}
