import { section } from '../../section'

/** What the fields for dates, times, months and time zones say. */
export const dateTexts = section('kit.dates', {
  from: 'From',
  to: 'To',
  reversed: 'The end is before the start.',
  month: 'Month',
  /** In the signs of the date library; "HH" runs to 24. */
  formats: { date: 'MM/dd/yyyy', time: 'hh:mm a', heading: 'LLLL yyyy', weekday: 'ccccc' },
  placeholders: { date: 'mm/dd/yyyy', time: 'hh:mm AM', month: 'Month yyyy' },
  choose: { date: 'Choose date', time: 'Choose time', month: 'Choose month' },
  now: '{{choose}}, now {{value}}',
  /** How the months' names begin when somebody types them. */
  months: 'jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec',
  incomplete: 'This is not complete. Finish it, or clear it.',
  noSuchDate: 'There is no such date. Correct it, or clear it.',
  noMonth: 'Only a month and its year, such as 2/2027.',
  whichHalf: 'AM or PM?',
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
  toYears: 'calendar view is open, switch to year view',
  toDays: 'year view is open, switch to calendar view',
  zone: {
    label: 'Timezone',
    unknown: 'This timezone is not known. Choose one from the list.',
    help: 'Detected automatically when possible. You can still search any IANA timezone if needed.',
    useMine: 'Use my timezone',
  },
})
