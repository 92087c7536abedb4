// Hours of leave, which the back end and the forms give as numbers or as texts: reading and writing them.
import { readTimestamp } from '@/core/dates/formatInZone'

export type Hours = number | string

/** False and 0 are present; null, undefined and the empty text are not. */
const isPresent = (value: unknown) => value !== null && value !== undefined && value !== ''

export const firstPresentValue = <Values extends unknown[]>(...values: Values): Values[number] | undefined =>
  values.find(isPresent)

export function toFiniteNumber(value: unknown): number {
  const number = Number(value)
  return Number.isFinite(number) ? number : 0
}

export const positiveNumberOrZero = (value: unknown) => Math.max(0, toFiniteNumber(value))

export const numberOrNull = (value: unknown): number | null => (isPresent(value) ? Number(value) : null)

const toHundredths = (number: number) => Math.round(number * 100) / 100

/** "12", "7.50": two decimals or none. */
export function formatReportNumber(value: unknown, suffix = ''): string {
  const rounded = toHundredths(toFiniteNumber(value))
  return `${Number.isInteger(rounded) ? rounded : rounded.toFixed(2)}${suffix}`
}

/** "8h", "7.50h" */
export const formatLeaveHours = (value: unknown) => formatReportNumber(value, 'h')

/** Counts whole minutes; 0 when a date-time is missing or the end is not after the start. */
export function hoursBetween(start?: string | null, end?: string | null): number {
  const from = readTimestamp(start)
  const to = readTimestamp(end)
  if (!from || !to) return 0
  const minutes = Math.floor((to.getTime() - from.getTime()) / 60_000)
  return toHundredths(Math.max(0, minutes) / 60)
}
