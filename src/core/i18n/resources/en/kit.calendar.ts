import { section } from '../../section'

/** What stands around the calendar's days. */
export const calendarTexts = section('kit.calendar', {
  view: 'Calendar view',
  views: { month: 'Month', week: 'Week', day: 'Day', list: 'List', agenda: 'Agenda' },
  today: 'Today',
  previous: 'Previous',
  next: 'Next',
  allDay: 'all-day',
  more: '+{{count}} more',
  noEvents: 'No events to display',
})
