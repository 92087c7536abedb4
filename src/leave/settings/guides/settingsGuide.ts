/*
 * Supplies the help topics for the leave settings page as one fixed list, with no logic of its
 * own. Nearly all the wording is written out here; only the bullets on insufficient balance are
 * taken from the balance policy guide, so that those rules are worded in one place. The sentence
 * leading into them says that there are four, and that number is plain text which has to be
 * changed together with the imported list. The statements about approval, payroll and Smart Shift
 * describe behavior decided elsewhere, so a change of that behavior calls for a change of the
 * text.
 */
import { SHORTAGE_RULES } from './balancePolicyGuide'
import type { LeaveGuideTopic } from './LeaveGuide'

/**
 * Topics are kept in reading order. A topic's text may be one string or a list of paragraphs, and
 * its points, closing lines and tone can be left out. Some strings carry markup for bold words,
 * which has to stay balanced when they are edited. The figures can be checked by hand: Friday to
 * Monday is 2 business days, Friday and Monday, but 4 calendar days with the weekend, and 40 hours
 * less an 8-hour day leaves 32. The three Smart Shift bullets correspond to the warn, block and
 * ignore modes in the settings type.
 */
export const SETTINGS_GUIDE: readonly LeaveGuideTopic[] = [
  {
    title: 'Setup profiles',
    status: 'Draft helper',
    text: 'A profile is a starting point. Applying one changes only the values on this page: review them, then save.',
    points: [
      '<strong>Simple</strong> keeps requests to whole days and tracks no balances.',
      '<strong>Standard</strong> allows every kind of request and tracks vacation and sick leave with warnings.',
      '<strong>Advanced</strong> tracks four leave types, blocks shortages, and lets pending leave block Smart Shift.',
    ],
  },
  {
    title: 'Leave request options',
    status: 'Active now',
    tone: 'success',
    text: [
      'These say which requests the company supports: full-day, hourly, partial-day, multi-day, and shift-linked.',
      'An hourly request asks for a number of hours, such as 2 hours for an appointment. A partial-day request names part of one day, such as 1:00 PM to 5:00 PM.',
      'The paid/unpaid choice lets employees say which they are asking for. Managers still confirm pay during review.',
    ],
  },
  {
    title: 'Day counting',
    status: 'Advanced',
    tone: 'warning',
    text: [
      'The default strategy applies to future calculations when exact approved hours are not stored. Business days only is the safe default.',
      'A request from Friday to Monday counts as 2 days under business days, and as 4 days under calendar days.',
    ],
  },
  {
    title: 'Smart Shift behavior',
    status: 'Active now',
    tone: 'success',
    text: 'Smart Shift consults these modes when a suggested or applied shift overlaps leave.',
    points: [
      '<strong>Warn only:</strong> the employee can still be suggested, and the conflict is labeled.',
      '<strong>Block:</strong> the conflicting assignment is prevented.',
      '<strong>Ignore:</strong> leave of that status is not considered.',
    ],
    after: [
      'Most teams let approved leave block and pending leave warn. An employee with approved leave on Friday is then left out that day, while one who has only asked for it is suggested with a warning.',
    ],
  },
  {
    title: 'Documentation',
    status: 'Active metadata / policy expectation',
    tone: 'warning',
    text: [
      'This setting records which leave types should normally come with a document. Where allowed, employees can upload one supporting document per request. Nothing is enforced: a request without one can still be approved.',
      'For example, choose Sick if your company expects a doctor’s note.',
    ],
  },
  {
    title: 'Payroll readiness',
    status: 'Active now',
    tone: 'success',
    text: [
      'Leave is ready for payroll when it is approved and its hours are confirmed, so that payroll exports can use it. Estimated hours should never become final payroll unnoticed.',
      'Manager-confirmed hours suit hourly and partial-day leave, where the time taken often differs from the time asked for.',
    ],
  },
  {
    title: 'Leave balance usage',
    status: 'Active when enabled',
    tone: 'success',
    text: [
      'A tracked leave type is checked against the balance at approval, and approved paid hours are deducted in the ledger. With 40 hours of vacation, an approved 8-hour day leaves 32.',
      'When the balance is too small, one of four rules applies:',
    ],
    points: SHORTAGE_RULES,
  },
  {
    title: 'Leave accrual policies',
    status: 'Manual posting active',
    tone: 'warning',
    text: 'A saved accrual policy can be tried in a dry run and posted after a manager confirms it. Scheduled automation is a separate opt-in and is off by default. Neither changes payroll calculations.',
  },
  {
    title: 'Bookings and availability guardrails',
    status: 'Operational safety',
    tone: 'success',
    points: [
      'A client booking inside the leave window blocks approval until it is cancelled, rescheduled, or reassigned.',
      'Existing availability stays in place. It is flagged and shown as blocked.',
      'New availability cannot be added inside approved leave.',
    ],
  },
  {
    title: 'Shift-side time off and calendar visibility',
    status: 'Manager shortcut',
    tone: 'primary',
    points: [
      'Marking a scheduled shift as time off in the shift editor creates approved leave, with the same checks as any request.',
      'Deleting a shift creates no leave.',
      'When the calendar shows time off, approved time off opens a read-only leave detail.',
    ],
  },
]
