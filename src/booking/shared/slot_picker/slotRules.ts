/** One bookable start time of one provider. The back end sends what it has of these fields. */
export interface PublicAvailabilitySlot {
  id?: number | string
  /** Date and times of day are wall-clock time in `timezone`. */
  date?: string
  start_time?: string
  end_time?: string
  timezone?: string | null
  start_utc?: string | null
  end_utc?: string | null
  /** "one_to_one" when absent. */
  mode?: string | null
  capacity?: number | string | null
  booked_count?: number | string | null
  seats_left?: number | string | null
  /** "available", or why the time is not. */
  type?: string | null
  status?: string | null
  origin?: string | null
  booked?: boolean | null
  service_id?: number | string | null
  /** How the times that are published for a provider may name it. */
  serviceId?: number | string | null
  profile_image_url?: string | null
}

type MaybeSlot = PublicAvailabilitySlot | null | undefined

const asNumber = (value: unknown) => (value === undefined ? Number.NaN : Number(value))

/** The free seats of a time, where they can be counted. */
export function seatsLeft(slot: MaybeSlot): number | undefined {
  if (!slot) return undefined
  if (Number.isFinite(slot.seats_left)) return slot.seats_left as number
  const left = asNumber(slot.capacity) - asNumber(slot.booked_count)
  return Number.isNaN(left) ? undefined : Math.max(0, left)
}

const groupSeats = (slot: MaybeSlot) => (slot?.mode === 'group' ? seatsLeft(slot) : undefined)

/** The one rule for whether a time is still open. */
export function isSlotBookable(slot: MaybeSlot): boolean {
  if (!slot || (slot.type && slot.type !== 'available')) return false
  if (slot.status === 'unavailable' || slot.origin === 'shift') return false
  const seats = groupSeats(slot)
  return seats === undefined ? !slot.booked : seats > 0
}

/** What a group time adds to its label. */
export function seatsLeftLabel(slot: MaybeSlot): string {
  const seats = groupSeats(slot)
  return seats === undefined ? '' : ` • ${seats} left`
}

export const isGroupSlotFull = (slot: MaybeSlot): boolean => (groupSeats(slot) ?? 1) <= 0

type KeyPart = string | number | null | undefined
type SlotKeyParts = [serviceId: KeyPart, employeeId: KeyPart, date: KeyPart, startTime: KeyPart]

/** Names a time that the client already holds, in the basket or as a booking. */
export const cartSlotKey = (...parts: SlotKeyParts): string => parts.map((part) => part ?? '').join('|')

export const cartHasSlot = (keys: ReadonlySet<string> | null | undefined, ...parts: SlotKeyParts): boolean =>
  Boolean(keys?.has(cartSlotKey(...parts)))

/** A time that names no service is one for any. */
export function isOfService({ service_id, serviceId }: PublicAvailabilitySlot, service: KeyPart): boolean {
  const named = service_id || serviceId
  return !named || String(named) === String(service)
}

/** The dates with at least one open time: those that a calendar marks. */
export const openDates = (slots: PublicAvailabilitySlot[]): Set<string> =>
  new Set(slots.filter(isSlotBookable).flatMap(({ date }) => date || []))
