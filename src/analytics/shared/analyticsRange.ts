/*
 * Turns a named preset and a day into a range of dates with a grouping that suits its length.
 * `PRESETS` is the one source: the preset type, the labels and the ranges all derive from it.
 */
import { period } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'

export type Grouping = 'day' | 'week' | 'month'

/** The window that figures are asked for. */
export interface AnalyticsRange {
  from: string
  to: string
  tz: string
  group: Grouping
}

/**
 * Both ends of a range count, so the 30 days are today and the 29 before it.
 */
const PRESETS = {
  TODAY: { label: 'Today', group: 'day', from: (today: string) => today },
  WTD: { label: 'WTD', group: 'day', from: (today: string) => period('week')(today).from },
  MTD: { label: 'MTD', group: 'day', from: (today: string) => period('month')(today).from },
  '30D': { label: 'Last 30d', group: 'day', from: (today: string) => addDays(today, -29) },
  QTD: { label: 'QTD', group: 'week', from: (today: string) => period('quarter')(today).from },
  YTD: { label: 'YTD', group: 'month', from: (today: string) => period('year')(today).from },
} as const

export type AnalyticsRangePreset = keyof typeof PRESETS

export const presetLabel = (preset: AnalyticsRangePreset) => PRESETS[preset].label

/**
 * `tz` is left out, so merging the result into existing filters keeps their zone.
 */
export function applyRangePreset(preset: AnalyticsRangePreset, today: string): Omit<AnalyticsRange, 'tz'> {
  return { from: PRESETS[preset].from(today), to: today, group: PRESETS[preset].group }
}

/** The window without its grouping. */
export const windowOf = ({ from, to, tz }: Omit<AnalyticsRange, 'group'>) => ({ from, to, tz })
