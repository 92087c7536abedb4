/*
 * Builds the topics of the manager guide by combining its own fixed texts with data from the quick
 * guides and the balance policy guide. Each quick guide is converted to the common topic shape and
 * placed between the general topics and the closing ones. Wording shared with those sources is
 * changed there, not here.
 */
import { TEAM_SETUPS } from './balancePolicyGuide'
import type { LeaveGuideTopic } from './LeaveGuide'
import { type LeaveQuickGuide, leaveQuickGuides, leaveSettingsGuidance } from './leaveQuickGuides'

/**
 * The order of the pairs is the order of the closing lines. The const assertion keeps the field
 * names literal, so they can index a guide with type checking.
 */
const LEAD_INS = [
  ['why', 'Why this is usually best:'],
  ['example', 'Example:'],
  ['stricter', 'When to be stricter:'],
  ['simpler', 'When to simplify further:'],
  ['tracking', 'When to turn tracking on:'],
  ['documentation', 'When to pair it with documentation:'],
] as const

/**
 * Joins both parts as they stand, with the lead-in inside markup.
 */
const ledBy = (leadIn: string, text: string) => `<strong>${leadIn}</strong> ${text}`

/**
 * Returning an empty array lets flatMap drop a field the guide lacks. Emergency fills why, example
 * and tracking, so it gets three closing lines.
 */
const leaveTypeTopic = (guide: LeaveQuickGuide): LeaveGuideTopic => ({
  title: guide.title,
  status: guide.subtitle,
  text: [guide.overview, '<em>Best starting point for most SMBs</em>'],
  points: guide.best,
  after: LEAD_INS.flatMap(([field, leadIn]) => (guide[field] ? ledBy(leadIn, guide[field]) : [])),
})

/**
 * The field meanings are flattened into a heading and a body for each setting, so eight settings
 * give sixteen paragraphs.
 */
export const MANAGER_SETUP_GUIDE: readonly LeaveGuideTopic[] = [
  {
    title: 'A simple mental model',
    status: 'How to decide',
    tone: 'primary',
    points: [
      'Tracking decides whether a leave type has a balance at all.',
      'The shortage rule decides what happens when that balance is too small.',
      'The deduction point decides when the balance falls.',
      'The saved accrual policy decides how the balance is earned over time.',
    ],
    after: ['Payroll stays separate from all four.'],
  },
  {
    title: 'How leave interacts with bookings and availability',
    status: 'Manager workflow',
    tone: 'success',
    text: [
      'A client booking is the strongest conflict: it blocks approval until it is moved or cancelled.',
      'Availability is softer. Open slots are kept and flagged, and new availability over approved leave is blocked.',
    ],
  },
  {
    title: 'Small-team shortcut from shifts',
    status: 'SMB-friendly',
    tone: 'primary',
    text: 'Instead of waiting for a request, you can mark a shift as time off. That still creates real approved leave. Deleting the shift only removes the coverage.',
  },
  ...leaveQuickGuides.map(leaveTypeTopic),
  {
    title: 'What each setting means in practice',
    status: 'Field meanings',
    tone: 'primary',
    text: leaveSettingsGuidance.flatMap(({ title, body }) => [`<strong>${title}</strong>`, body]),
  },
  {
    title: 'Recommended manager-friendly starting setup',
    status: 'Profiles',
    tone: 'success',
    text: TEAM_SETUPS.map(({ team, setup }) => ledBy(`${team} teams:`, setup)),
  },
]
