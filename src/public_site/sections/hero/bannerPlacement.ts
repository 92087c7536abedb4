import { clampNumber } from '../../kit/clampNumber'
import { numberOr } from '../parts/stored'

export const bannerAlign = (align: unknown) => (align === 'left' || align === 'right' ? align : 'center')

/** Which part of a banner's picture stays in sight. A height in percent wins over the one in the words. */
export function picturePosition(position: unknown, percentFromTop: unknown): unknown {
  const percent = numberOr(percentFromTop, Number.NaN)
  if (Number.isNaN(percent)) return position
  const side = String(position ?? '').toLowerCase()
  return `${side === 'left' || side === 'right' ? side : 'center'} ${clampNumber(percent, 0, 100)}%`
}
