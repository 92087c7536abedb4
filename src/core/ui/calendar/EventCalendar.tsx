import { lazy, Suspense } from 'react'
import { LoadingRows } from '../LoadingRows'
import type { EventCalendarProps } from './ThemedCalendar'

export type { CalendarView, EventCalendarProps, ShownRange } from './ThemedCalendar'

const ThemedCalendar = lazy(async () => ({ default: (await import('./ThemedCalendar')).ThemedCalendar }))

/** Month, week, day and list views in the palette's colors. The calendar's code loads with the first one shown. */
export const EventCalendar = (props: EventCalendarProps) => (
  <Suspense fallback={<LoadingRows rows={1} height={560} />}>
    <ThemedCalendar {...props} />
  </Suspense>
)
