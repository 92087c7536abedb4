import { isRecord } from '@/core/isRecord'
import { clampNumber } from '../../kit/clampNumber'
import { numberOr } from './stored'

/** How many tiles of a sliding row stand side by side; never more on a smaller screen than on a larger one. */
export function tilesPerView(stored: unknown, most: number) {
  const { desktop, tablet, mobile } = isRecord(stored) ? stored : {}
  const count = (value: unknown, usual: number, limit: number) =>
    clampNumber(Math.round(numberOr(value, usual)), 1, limit)
  const md = count(desktop, 3, most)
  const sm = count(tablet, 2, md)
  return { xs: count(mobile, 1, sm), sm, md }
}
