import type { ClientNotification } from '@/booking/client/account/notificationsApi'
import type { SavedCard } from '@/booking/client/account/savedCardsApi'
import type { ClientPortalOrder } from '@/booking/client/orders/clientOrder'
import type { OfTenant } from '../../core/store'

interface OfClient extends OfTenant {
  account_id: number
}

export interface StoredNotification extends OfClient, Omit<ClientNotification, 'id'> {
  status: 'unread' | 'read' | 'archived'
}

export interface StoredCard extends OfTenant, Omit<SavedCard, 'id'> {
  account_id: number | null
  /** Whose card it is, where there is no account. */
  client_email?: string
  /** The checkout in which the card was saved. */
  checkout_id: number | null
  is_removed: boolean
}

/** How far an order has come. Its row has the order's id; an order without one has only just been placed. */
export interface OrderProgress
  extends Pick<
    ClientPortalOrder,
    'latest_shipment' | 'tracking_url_public' | 'tracking_status' | 'pickup_instructions' | 'events'
  > {
  id: number
  fulfillment_status: string
}

/** A digital good that somebody has bought. */
export interface DigitalGood {
  id: number
  order_id: number
  title: string
  status: 'active' | 'pending_payment' | 'expired' | 'revoked'
  access_instructions: string
  access_code: string | null
  access_code_hint: string | null
  download_count: number
  max_downloads: number | null
  expires_at: string | null
  link: string | null
  link_expires_at: string | null
}

export interface BookingNote {
  id: number
  booking_id: number
  note: string
}

declare module '../../core/store' {
  interface Tables {
    client_notifications: StoredNotification
    saved_cards: StoredCard
    order_progress: OrderProgress
    digital_goods: DigitalGood
    booking_notes: BookingNote
  }
}
