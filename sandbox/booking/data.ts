import type { DeliveryMethod, ShippingAddress } from '@/booking/checkout/delivery'
import type { PublicProduct } from '@/booking/shared/publicProduct'
import type { BookableResource, BookingAddon, Coupon, Service, ServicePackage } from '@/services/shared/catalog'

export interface OfTenant {
  id: number
  company_id: number
}

export type StoredService = OfTenant &
  Omit<Service, 'id'> & {
    department_id: number | null
    /** Start times of a class, by weekday (1 is Monday); a service without them starts whenever its provider is free. */
    class_times?: Record<number, string[]>
  }

/** Working hours of one day, "HH:mm" to "HH:mm". */
export type Hours = [from: string, to: string]

export interface Provider extends OfTenant {
  /** The account with which the provider signs in, if any. */
  account_id: number | null
  full_name: string
  role: string
  bio: string
  specialties: string[]
  profile_image_url: string
  department_id: number | null
  service_ids: number[]
  /** By weekday; 1 is Monday, 7 is Sunday. */
  hours: Record<number, Hours[]>
  days_off: string[]
  allow_public_booking: boolean
  public_meet_token: string | null
}

export interface Department extends OfTenant {
  name: string
  description: string
}

export interface Booking extends OfTenant {
  service_id: number
  provider_id: number
  /** The client's account, when there is one. */
  account_id: number | null
  client_name: string
  client_email: string
  /** ISO instants; the provider is busy until `busy_until`, which includes the cooling time. */
  start: string
  end: string
  busy_until: string
  status: 'booked' | 'completed' | 'cancelled' | 'no_show'
  payment_status: 'paid' | 'deposit_paid' | 'unpaid' | 'covered_by_package' | 'card_on_file' | 'refunded'
  client_package_id: number | null
  addon_ids: number[]
  coupon_code: string | null
  /** Major units: service with add-ons, what was taken off, the tip, and what has been paid of it. */
  price: number
  discount: number
  tip: number
  paid: number
  /** Opens the booking without a session, from its e-mails. */
  token: string
  /** The same for all appointments that were booked together. */
  group: string | null
  created_at: string
}

export interface StoredClientPackage extends OfTenant {
  account_id: number
  package_id: number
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
  goods: WantedGoods[]
  shipping_cents: number
  delivery_method: DeliveryMethod | null
  shipping: Partial<ShippingAddress> | null
  total_cents: number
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
}

export interface WantedGoods {
  type: 'product' | 'package'
  id: number
  quantity: number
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
  tax_cents: number
  total_cents: number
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
    service_packages: OfTenant & Omit<ServicePackage, 'id'>
    service_addons: OfTenant & Omit<BookingAddon, 'id'>
    coupons: OfTenant & Omit<Coupon, 'id'>
    departments: Department
    resources: OfTenant & Omit<BookableResource, 'id'>
    providers: Provider
    bookings: Booking
    client_packages: StoredClientPackage
    products: OfTenant & PublicProduct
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
