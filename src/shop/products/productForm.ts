/*
 * Converts between a product as the server sends it and the state of the editor form, in both
 * directions. On the way in, missing values become empty strings, zeros, nulls or false, so that
 * the fields always have a value to show. On the way out, amounts become strings again and a
 * changed quantity gets a reason. The small checks between them work on the same form state.
 */
import { DELIVERY_METHODS, type DeliveryMethod, type DeliveryPolicy } from '../shipping/shippingSettings'
import type { Product } from './product'

export interface ProductForm extends Record<`delivery_allow_${DeliveryMethod}`, boolean> {
  sku: string
  name: string
  description: string
  category: string
  slug: string
  meta_title: string
  meta_description: string
  price: number | null
  cost: number | null
  qty_on_hand: number | null
  low_stock_threshold: number | null
  track_stock: boolean
  is_digital: boolean
  delivery_methods_override_enabled: boolean
  /** No field edits it: it goes back as it came. */
  digital_asset_id: number | null
  is_active: boolean
  adjustment_note: string
}

/**
 * The empty string is caught first because Number('') is 0, which would turn "not given" into a
 * real zero. So '' gives null and '12.50' gives 12.5.
 */
const numberOrNull = (value: unknown) => (value === null || value === undefined || value === '' ? null : Number(value))

export const productFormOf = (product: Partial<Product>): ProductForm => ({
  sku: product.sku ?? '',
  name: product.name ?? '',
  description: product.description ?? '',
  category: product.category ?? '',
  slug: product.slug ?? '',
  meta_title: product.meta_title ?? '',
  meta_description: product.meta_description ?? '',
  price: Number(product.price ?? 0),
  cost: numberOrNull(product.cost),
  qty_on_hand: Number(product.qty_on_hand ?? 0),
  low_stock_threshold: numberOrNull(product.low_stock_threshold),
  track_stock: Boolean(product.track_stock),
  is_digital: Boolean(product.is_digital),
  delivery_methods_override_enabled: Boolean(product.delivery_methods_override_enabled),
  delivery_allow_pickup: Boolean(product.delivery_allow_pickup),
  delivery_allow_shipping: Boolean(product.delivery_allow_shipping),
  delivery_allow_local_delivery: Boolean(product.delivery_allow_local_delivery),
  digital_asset_id: numberOrNull(product.digital_asset_id),
  is_active: Boolean(product.is_active),
  adjustment_note: '',
})

/**
 * A missing flag reads as false, so the two that a new product starts with have to be set here.
 */
export const productFormDefaults = productFormOf({ track_stock: true, is_active: true })

/**
 * Looks at the ticks alone, whether or not the override is on.
 */
export const hasDeliveryMethod = (form: ProductForm) =>
  DELIVERY_METHODS.some((method) => form[`delivery_allow_${method}`])

/** The method that is ticked when the override goes on. */
export const presetDeliveryMethod = (policy: DeliveryPolicy) =>
  policy.allow_shipping ? 'shipping' : DELIVERY_METHODS.find((method) => policy[`allow_${method}`])

/**
 * An emptied field counts as 0, and a stored '5' equals a typed 5. productBody uses this to send
 * the reason 'manual_adjustment' only for an existing product whose quantity differs.
 */
export const isStockAdjusted = (quantity: number | null, loaded: Product) =>
  (quantity ?? 0) !== Number(loaded.qty_on_hand ?? 0)

/** `stored` is the product that it changes; a new one has none. */
export const productBody = (form: ProductForm, stored?: Product) => ({
  ...form,
  category: form.category.trim(),
  price: String(form.price ?? 0),
  cost: form.cost === null ? null : String(form.cost),
  qty_on_hand: form.qty_on_hand ?? 0,
  ...(stored &&
    isStockAdjusted(form.qty_on_hand, stored) && {
      adjustment_note: form.adjustment_note.trim() || null,
      adjustment_reason: 'manual_adjustment',
    }),
})

/**
 * Derived from the function, so a field added to the form reaches this type by itself. Price and
 * cost are strings in it; a cleared price is sent as '0', while a cleared cost stays null.
 */
export type ProductBody = ReturnType<typeof productBody>
