import type { DeliveryMethod, ShippingAddress } from '@/booking/checkout/delivery/delivery'
import type { PublicProduct } from '@/booking/shared/publicProduct'
import type { BookableResource, BookingAddon, Coupon, Service, ServicePackage } from '@/services/shared/catalog'
import type { PricedAddon } from '../business/bookings'
import type { OfTenant } from '../core/store'

export type StoredService = OfTenant &
  Omit<Service, 'id'> & {
    department_id: number | null
    /** The demo timetable of a class, by weekday (1 is Monday); its availability slots are made from it. */
    class_times?: Record<number, string[]>
  }

export interface StoredProduct extends OfTenant, PublicProduct {}

export interface StoredPackage extends OfTenant, Omit<ServicePackage, 'id'> {
  /** False ends the sale; the credits that clients have bought stay good. */
  is_active?: boolean
}

export interface StoredClientPackage extends OfTenant {
  /** Null until the guest who bought it signs in with the same address. */
  account_id: number | null
  client_email?: string
  package_id: number
  /** The offer as it was bought; without it, the present one. */
  bought?: StoredPackage
  remaining: number
  expires_at: string | null
}

/** A started payment page. What it asks for is held until it is paid, given up or forgotten. */
export interface PendingCheckout extends OfTenant {
  session_id: string
  status: 'open' | 'done' | 'cancelled'
  /** A slow payment is confirmed at this instant. */
  confirmed_at: string | null
  held_until: string
  account_id: number | null
  client_name: string
  client_email: string
  mode: 'pay' | 'deposit' | 'capture'
  appointments: WantedAppointment[]
  goods: PricedGoods[]
  shipping_cents: number
  /** The carrier's service that the buyer has chosen and paid for. */
  shipping_service?: string
  delivery_method: DeliveryMethod | null
  pickup_instructions?: string
  shipping: Partial<ShippingAddress> | null
  /** Of this, what is tax. */
  tax_cents: number
  total_cents: number
  currency: string
  return_to: string
  cancel_to: string
  order_id: number | null
  booking_ids: number[]
}

/** An appointment as somebody asks for it. */
export interface WantedAppointment {
  service_id: number
  provider_id: number
  start: string
  addon_ids: number[]
  client_package_id: number | null
  coupon_code: string | null
  tip: number
  /** What the payment page asks for, whatever the service costs by the time it is paid. */
  agreed?: { price: number; discount: number; tip: number; addons: PricedAddon[]; taxCents: number }
}

export interface WantedGoods {
  type: 'product' | 'package'
  id: number
  quantity: number
}

/** The payment page asks for this price, whatever becomes of the product until it is paid. */
export interface PricedGoods extends WantedGoods {
  name: string
  unit_price: number
  /** The package that is paid for, whatever is sold under its name by then. */
  offer?: StoredPackage
}

export interface StoredOrder extends OfTenant {
  account_id: number | null
  client_name: string
  client_email: string
  status: string
  payment_status: string
  session_id: string
  items: { product_id: number; name: string; quantity: number; unit_price: number }[]
  shipping_cents: number
  shipping_service?: string
  tax_cents: number
  total_cents: number
  /** The tenant may sell in another by now. */
  currency: string
  delivery_method: DeliveryMethod | null
  shipping: Partial<ShippingAddress> | null
  created_at: string
}

/** What a client said about a visit. */
export interface VisitReview extends OfTenant {
  booking_id: number
  rating: number
  comment: string
  created_at: string
}

/** How a tenant takes bookings and payments. Its row has the company's id. */
export interface CheckoutRules {
  id: number
  enable_stripe_payments: boolean
  stripe_publishable_key: string
  allow_card_on_file: boolean
  booking_hold_minutes: number
  policy: 'pay' | 'deposit' | 'capture'
  deposit_percent: number
  include_tip_checkout: boolean
  /** The tenant's page on an outside review site; its own site asks for reviews there. */
  review_redirect_url: string
  cancellation_window_hours: number | null
  max_cancels_per_month: number | null
  cancellation_fee: number | null
  delivery_methods: DeliveryMethod[]
}

declare module '../core/store' {
  interface Tables {
    services: StoredService
    service_packages: StoredPackage
    service_addons: OfTenant & Omit<BookingAddon, 'id'> & { is_active?: boolean }
    coupons: OfTenant & Omit<Coupon, 'id'>
    resources: OfTenant & Omit<BookableResource, 'id'>
    client_packages: StoredClientPackage
    products: StoredProduct
    product_orders: StoredOrder
    pending_checkouts: PendingCheckout
    checkout_rules: CheckoutRules
    visit_reviews: VisitReview
  }
}

export const defaultRules = (companyId: number): CheckoutRules => ({
  id: companyId,
  enable_stripe_payments: false,
  stripe_publishable_key: '',
  allow_card_on_file: false,
  booking_hold_minutes: 15,
  policy: 'pay',
  deposit_percent: 30,
  include_tip_checkout: true,
  review_redirect_url: '',
  cancellation_window_hours: null,
  max_cancels_per_month: null,
  cancellation_fee: null,
  delivery_methods: ['pickup'],
})
