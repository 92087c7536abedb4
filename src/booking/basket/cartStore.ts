import { useMemo, useSyncExternalStore } from 'react'
import { normalizeSlug } from '@/core/http/endpoints/publicSiteCache'
import type { ServicePackage } from '@/services/shared/catalog'
import type { PublicProduct } from '../shared/publicProduct'
import {
  type CartLine,
  isServiceLine,
  packageCartLine,
  productCartLine,
  type ServiceLine,
  wholeQuantity,
} from './cartLine'
import { assertCartTypeCompatible } from './oneKind'
import { allTabsStore, visitStore } from './visitStore'

const CART_KEY = 'booking_cart'
/** What was typed into the checkout. */
export const DRAFT_KEY = 'checkout_draft'
/** What was bought lately in any tab of this browser: a copied tab has copied the basket too. */
const BOUGHT_KEY = 'booking_cart_bought'
const BOUGHT_KEPT = 100

type StoredLine = Partial<CartLine>

function parseCart(text: string | null): StoredLine[] {
  try {
    const stored: unknown = JSON.parse(text || '[]')
    return Array.isArray(stored) ? stored.filter((line) => line && typeof line === 'object') : []
  } catch (error) {
    console.warn('cart: failed to parse', error)
    return []
  }
}

/** A line without a tenant is as old as the basket was before it knew any: it counts as the present one's. */
const belongsTo = (slug: string) => {
  const site = normalizeSlug(slug)
  return ({ tenant }: StoredLine) => !tenant || normalizeSlug(tenant) === site
}

function readLine(stored: StoredLine): CartLine {
  const line = { ...stored, price: Number(stored.price) || 0, quantity: wholeQuantity(stored.quantity) }
  if (line.type === 'product' || line.type === 'package') return line as CartLine
  const given = line as Partial<ServiceLine>
  const addons = Array.isArray(given.addons) ? given.addons : []
  const addon_ids = Array.isArray(given.addon_ids) ? given.addon_ids : addons.flatMap(({ id }) => id ?? [])
  return { ...line, addons, addon_ids, type: 'service', quantity: 1 } as ServiceLine
}

/** The same in every copy of the basket, and another when the same thing is put in anew. */
export const lineName = ({ id, added_at }: StoredLine) => `${id} ${added_at}`

const boughtNames = (): string[] => allTabsStore.get(BOUGHT_KEY)?.split('\n') ?? []

/** Whether a line, by its name, or a choice of the booking wizard, by its id, has been bought. */
export const wasBought = (name: string): boolean => boughtNames().includes(name)

function linesOf(text: string | null, boughtText: string | null, slug: string): CartLine[] {
  const bought = boughtText?.split('\n') ?? []
  return parseCart(text)
    .filter(belongsTo(slug))
    .filter((line) => !bought.includes(lineName(line)))
    .map(readLine)
}

const listeners = new Set<() => void>()

function store(lines: StoredLine[]) {
  // Whoever comes to a shared device next is somebody else.
  if (!lines.length) visitStore.remove(CART_KEY, DRAFT_KEY)
  else if (!visitStore.set(CART_KEY, JSON.stringify(lines))) console.warn('cart: failed to persist')
  for (const listener of listeners) listener()
}

/** The lines that the visitor holds of one tenant, in the order in which they were added. */
export const readCart = (slug: string): CartLine[] =>
  linesOf(visitStore.get(CART_KEY), allTabsStore.get(BOUGHT_KEY), slug)

/** Puts these lines in place of the tenant's present ones; the lines of other tenants stay. */
export function persistCart(slug: string, lines: CartLine[]) {
  const mine = belongsTo(slug)
  const others = parseCart(visitStore.get(CART_KEY)).filter((line) => !mine(line))
  const added_at = new Date().toISOString()
  store([...others, ...lines.map((line) => ({ added_at, ...line, tenant: slug }))])
}

/** Changes the lines as they are now, which may be others than those on the screen. */
export function updateCart(slug: string, change: (lines: CartLine[]) => CartLine[]): CartLine[] {
  const lines = change(readCart(slug))
  persistCart(slug, lines)
  return lines
}

export const removeFromCart = (slug: string, ...ids: string[]) =>
  updateCart(slug, (lines) => lines.filter(({ id }) => !ids.includes(id)))

/** No copy of the basket shows these lines again, and no step of the booking wizard puts them back. */
export function markBought(lines: CartLine[]) {
  const choices = lines.filter(isServiceLine).flatMap(({ choice_id }) => choice_id ?? [])
  const names = new Set([...boughtNames(), ...lines.map(lineName), ...choices])
  if (lines.length) allTabsStore.set(BOUGHT_KEY, [...names].slice(-BOUGHT_KEPT).join('\n'))
}

/**
 * Takes lines that were bought out of the basket for good, also where the same was put in again after they were sent. Who
 * bought them is forgotten too: the next guest at a shared device is somebody else.
 */
export function removeBought(slug: string, bought: CartLine[]) {
  if (bought.length) visitStore.remove(DRAFT_KEY)
  const ids = bought.map(({ id }) => id)
  markBought([...bought, ...readCart(slug).filter(({ id }) => ids.includes(id))])
  removeFromCart(slug, ...ids)
}

/** More of a line that is there already changes its quantity only. */
function addUnits(slug: string, added: CartLine): CartLine[] {
  return updateCart(slug, (lines) => {
    assertCartTypeCompatible(added.type, lines)
    if (!lines.some(({ id }) => id === added.id)) return [...lines, added]
    const more = (line: CartLine) => ({ ...line, quantity: line.quantity + added.quantity })
    return lines.map((line) => (line.id === added.id ? more(line) : line))
  })
}

/** Throws `MixedCartError`, like the other additions, and then leaves the basket as it was. */
export const addProductToCart = (slug: string, product: PublicProduct, quantity: unknown = 1): CartLine[] =>
  addUnits(slug, productCartLine(product, quantity))

export const addPackageToCart = (slug: string, bought: ServicePackage & { id: number }): CartLine[] =>
  addUnits(slug, packageCartLine(bought))

/** The line takes the place of an equal one, and of the line that an earlier choice of the same client had added. */
export function addServiceToCart(slug: string, added: ServiceLine, earlierChoice?: string | null): CartLine[] {
  return updateCart(slug, (lines) => {
    assertCartTypeCompatible('service', lines)
    return [...lines.filter(({ id }) => id !== added.id && id !== earlierChoice), added]
  })
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  // The booking dialog is a frame of the same tab and writes the same storage; other tabs tell what was bought.
  window.addEventListener('storage', listener)
  return () => {
    listeners.delete(listener)
    window.removeEventListener('storage', listener)
  }
}

/** The tenant's lines, always as they are stored: every screen shows what another one has changed. */
export function useCart(slug: string): CartLine[] {
  const text = useSyncExternalStore(subscribe, () => visitStore.get(CART_KEY))
  const bought = useSyncExternalStore(subscribe, () => allTabsStore.get(BOUGHT_KEY))
  return useMemo(() => linesOf(text, bought, slug), [text, bought, slug])
}
