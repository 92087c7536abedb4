/*
 * Supplies the English words peculiar to one payroll provider's comparison, to stand beside the
 * tables and headings that landing.compare holds for all comparisons.
 */
import { section } from '../../section'

/**
 * The role is in lower case and has no article, because the shared attribution brings its own:
 * filled in, it reads "Example quote from an invented operations director".
 */
export const vendorTexts = section('landing.compare.adp', {
  kind: 'A provider of payroll and HR services',
  heroSubtitle: 'A payroll provider, or a platform that runs the shift as well?',
  intro: [
    'ADP provides payroll and HR services. Korvanta is software with which a service business books, schedules, approves time and prepares its own payroll.',
    'Ask ADP for a written offer that names what is included, and hold it beside the tables below.',
  ],
  scenarios: [
    'A service team that wants to run its own payroll from approved time',
    'Scheduling shifts at several locations in supported regions',
    'Looking for a payroll provider for regions that Korvanta does not cover',
  ],
  testimonial: {
    quote: 'Both of our locations now follow the same routine: approve, preview, finalize.',
    role: 'operations director',
  },
  conclusion:
    'Decide how much of payroll you want to hand to somebody else. If you want to keep it, close to the schedule, try Korvanta.',
})
