/*
 * Holds the text of the balance policy guide as data: the shortage rules, the suggested setups for
 * three kinds of team, and the ordered topics that include both. Nothing here affects how balances
 * are calculated. The texts do state how deduction, caps and accrual posting behave, so they need
 * to change along with that behavior.
 */
import type { LeaveGuideTopic } from './LeaveGuide'

/**
 * The strings contain strong tags, so whatever displays them must interpret the markup or the tags
 * will show as text. For an 8-hour request against a balance of 5, the third rule ends at -3,
 * while the fourth approves 5 hours and leaves 3 for unpaid or manual handling.
 */
export const SHORTAGE_RULES = [
  '<strong>Warn manager:</strong> the manager sees the shortage and may still approve.',
  '<strong>Block approval:</strong> the request cannot be approved as paid leave.',
  '<strong>Allow negative balance:</strong> approval proceeds and the balance goes below zero.',
  '<strong>Approve available paid hours only:</strong> what the balance holds is approved, and the rest is left for unpaid or manual handling.',
]

/**
 * Each entry becomes one topic at the end of the guide, in this order, with bestFor as the first
 * paragraph and setup as the second. The team name is part of the topic's title, which LeaveGuide
 * uses as a key, so names must differ.
 */
export const TEAM_SETUPS = [
  {
    team: 'Simple',
    bestFor: 'Best for small or lighter-process teams.',
    setup:
      'Leave tracking off, or track vacation only. Warn the manager on a shortage, deduct on approval, and keep saved accrual policies and automation off.',
  },
  {
    team: 'Standard',
    bestFor: 'Best for growing teams.',
    setup:
      'Track vacation and sick leave. Warn the manager on a shortage and deduct on approval. Save a monthly accrual policy for vacation if it is earned over time, post it manually, and keep automation off.',
  },
  {
    team: 'Advanced',
    bestFor: 'Best for larger or stricter teams.',
    setup:
      'Track vacation, sick, personal, and compassionate leave. Block approval on a shortage and deduct on approval. Save accrual policies with caps where leave is earned, and opt in to automation only after manual postings have proved right.',
  },
]

/**
 * The array order is the reading order, with the team setups appended last. A success tone marks
 * rules described as active, and a warning tone marks the saved accrual policy and the negative
 * balance flag. The worked figures must stay consistent when edited: 24 - 8 = 16 hours left, 8 x
 * 12 = 96 hours a year, and a cap of 120 less a balance of 116 leaves room for 4 of the 8 accrued
 * hours.
 */
export const BALANCE_POLICY_GUIDE: readonly LeaveGuideTopic[] = [
  {
    title: 'What this section is for',
    status: 'Overview',
    text: 'Balance policies decide whether a leave type uses a tracked balance, and what happens when a request is larger than that balance. They matter most for vacation, sick, and personal leave.',
    note: 'These settings do not change payroll formulas. Scheduled automation normally stays off.',
  },
  {
    title: 'Track balance usage',
    status: 'Active when enabled',
    tone: 'success',
    text: [
      'Approved paid leave deducts from the employee’s balance. Use it where employees have a set number of hours: with 24 hours left, an approved 8-hour day leaves 16.',
      'It is usually on for vacation and sick leave, optional for personal leave, and off for emergency, family / parental, and compassionate leave.',
    ],
  },
  {
    title: 'If balance is insufficient',
    status: 'Active when enabled',
    tone: 'success',
    points: SHORTAGE_RULES,
  },
  {
    title: 'Deduct balance',
    status: 'Active now',
    tone: 'success',
    text: 'On approval is the only active choice. Pending requests never change a balance, so a rejected or withdrawn request leaves nothing to undo.',
  },
  {
    title: 'Enable saved accrual policy',
    status: 'Manual posting setup',
    tone: 'warning',
    text: 'This stores the accrual setup for manual preview and posting, and for later automation. It creates no ledger entries by itself.',
  },
  {
    title: 'Accrual unit',
    status: 'Current unit',
    text: 'Hours are recommended: they describe hourly, partial-day, and full-day leave equally well.',
  },
  {
    title: 'Accrual rate',
    status: 'Policy value',
    text: 'The balance added in each accrual period. A rate of 8 with a monthly frequency adds 8 hours a month, or 96 a year.',
  },
  {
    title: 'Frequency',
    status: 'Policy cadence',
    text: 'How often the rate is earned. Monthly is the usual choice; use None for leave types that are handled manually.',
  },
  {
    title: 'Max balance hours',
    status: 'Optional cap',
    text: 'Accrual posting never raises a balance above this cap. With a cap of 120 and a balance of 116, an 8-hour accrual posts 4. Leave it blank while the company has no cap.',
  },
  {
    title: 'Allow negative balance flag',
    status: 'Future-oriented',
    tone: 'warning',
    text: 'This flag is saved for later negative-balance handling and is off by default. Today, “If balance is insufficient” decides whether a balance may go below zero.',
  },
  ...TEAM_SETUPS.map(({ team, bestFor, setup }) => ({
    title: `Recommended starting points for ${team} teams`,
    status: 'Profile guidance',
    text: [bestFor, setup],
  })),
]
