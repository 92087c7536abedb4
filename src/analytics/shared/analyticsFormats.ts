import { formatHours, formatPercent, NO_VALUE } from '@/core/format'
import { formatDollars } from '@/core/money/formatMoney'

/** A figure that the back end may leave out. */
export type Figure = number | null | undefined

/** A record of such figures. */
export type Figures<Name extends string> = { [Key in Name]?: Figure }

export const money = (amount: Figure) => formatDollars(amount ?? 0)

/** A fraction: 0.125 is "12.5%". */
export const percent = (fraction: Figure) => formatPercent((fraction ?? 0) * 100, { digits: 1 })

export const hours = (value: Figure) => formatHours(value ?? 0, { digits: 1, fixed: true, unit: ' h' })

/** For figures whose absence is not a zero. */
export const figureOrDash = (value: Figure, format: (value: number) => string = String) =>
  value === null || value === undefined ? NO_VALUE : format(value)
