import { UserError } from '@/core/http/errorMessage'
import type { CartKind, CartLine } from './cartLine'

const NAMES: Record<CartKind, string> = { service: 'services', package: 'packages', product: 'retail products' }
const ORDER: CartKind[] = ['service', 'package', 'product']

/** The refusal of a basket that would hold several kinds of line; screens know it by its code. */
export class MixedCartError extends UserError {
  readonly code = 'MIXED_CART_UNSUPPORTED'
}

const ONE_AT_A_TIME = 'Please complete one checkout before starting another.'

/** Says which kinds cannot be bought together, and what to do; empty for lines of one kind. */
export function mixedCartText(lines: Pick<CartLine, 'type'>[], advice = ONE_AT_A_TIME): string {
  const names = ORDER.filter((kind) => lines.some(({ type }) => type === kind)).map((kind) => NAMES[kind])
  if (names.length < 2) return ''
  const list = new Intl.ListFormat('en', { style: 'long' }).format(names).replace(/,(?= and)/, '')
  const subject = list.charAt(0).toUpperCase() + list.slice(1)
  return `${subject} must be checked out separately. ${advice}`
}

/** Refuses a line of this kind when the basket holds another. */
export function assertCartTypeCompatible(type: CartKind, lines: Pick<CartLine, 'type'>[]) {
  const text = mixedCartText([...lines, { type }])
  if (text) throw new MixedCartError(text)
}
