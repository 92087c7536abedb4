// The allowance to start with for each leave type.
import type { LeaveType } from '../../shared/leaveTypes'
import { type LeaveQuickGuide, recommendationLines } from './leaveQuickGuides'

/**
 * Inherits the texts of the quick guide, with the same fields required and optional, but has no
 * subtitle. An entry that supplies one is rejected by the compiler.
 */
export interface LeaveTypeSetupGuide extends Omit<LeaveQuickGuide, 'subtitle'> {
  /**
   * Required, unlike the two fields below, so each leave type has to give a short recommendation
   * besides its overview.
   */
  guidance: string
  /**
   * The counterpart of the stricter advice, saying when to be more generous. Among the guides here
   * only sick leave fills it.
   */
  flexible?: string
  /**
   * Filled only for vacation here, so code that shows a guide has to cope with its absence.
   */
  advanced?: string
}

/**
 * Separate from the constant of the same name in the quick guides: that one covers balance rules,
 * this one the allowance form. The type is inferred, so the keys written here are the only ones an
 * override may use, while the values widen to string and accept any wording. The order of the keys
 * sets the order of the eleven lines in each guide.
 */
const MANUAL = {
  'Paid entitlement': 'Off, unless the company has a formal paid bank',
  'Allowance amount': '0 while it is handled manually',
  'Allowance unit': 'Days',
  'Workday hours': '8, or your standard day',
  'Grant method': 'Opening balance setup',
  'Policy year basis': 'Calendar year',
  'Start basis': 'Employee hire date',
  'Waiting period': 'None',
  'New hire proration': 'Full period',
  'Shortage handling': 'Warn manager',
  'Advanced rules': 'Leave them off',
}

/**
 * Lays the overrides over the manual defaults and formats the result. Personal leave replaces five
 * values, so the other six lines stay as they are, and "Allowance unit: Days" remains the third
 * line. Called without an argument, it returns the defaults alone, as emergency, family and
 * compassionate leave use it.
 */
const allowance = (differences?: Partial<typeof MANUAL>) => recommendationLines({ ...MANUAL, ...differences })

/**
 * Keyed by leave type, so a guide can be looked up directly and a type added to LeaveType does not
 * compile until it has one. The worked examples rest on the default unit of days and a workday of
 * 8 hours: 5 sick days give 40 hours and one day off leaves 32; 10 vacation days give 80, and half
 * a year from July 1 about 40; 2 personal days give 16, less 3 leaves 13. These figures are plain
 * text, so changing the defaults above does not update them.
 */
export const leaveTypeSetupGuides: Record<LeaveType, LeaveTypeSetupGuide> = {
  sick: {
    title: 'Sick leave setup guide',
    overview: 'Sick leave covers illness, recovery, and medical appointments, usually at short notice.',
    best: allowance({
      'Paid entitlement': 'On when the company has a paid sick-time policy',
      'Allowance amount': 'What the policy grants, such as 5',
      'Grant method': 'Annual front-load',
      'Waiting period': 'None, unless the policy has one',
      'New hire proration': 'Prorate first period',
      'Advanced rules': 'Track the balance; leave accrual off at first',
    }),
    why: 'The hours are there from the start of the year, and a warning never stops a manager from recording an absence.',
    stricter: 'Block approval, or approve available paid hours only, when paid sick time has a firm limit.',
    flexible: 'Give new hires the full period, or allow a negative balance, when illness should never cost pay.',
    example: '5 days at 8 hours give 40 hours. One approved sick day leaves 32.',
    guidance: 'Make it paid when you have a sick-time policy, and start with warnings.',
  },
  vacation: {
    title: 'Vacation setup guide',
    overview: 'Vacation is planned paid time off, and the balance that employees ask about most.',
    best: allowance({
      'Paid entitlement': 'On',
      'Allowance amount': 'The yearly allowance, such as 10',
      'Grant method': 'Annual front-load, or Monthly accrual if it is earned over time',
      'Waiting period': 'None, or the length of probation',
      'New hire proration': 'Prorate first period',
      'Shortage handling': 'Warn manager or Block approval',
      'Advanced rules': 'Track the balance; save an accrual policy only for earned vacation',
    }),
    why: 'One yearly amount is easy to explain, and proration keeps it fair for those who join midyear.',
    stricter: 'Block approval and set a carryover cap when vacation must stay within what was granted.',
    advanced: 'Use monthly accrual with a maximum balance, or anniversary years, when vacation follows time served.',
    example: '10 days at 8 hours give 80 hours. Somebody hired on July 1 starts with about 40.',
    guidance: 'Set vacation up first, as a paid and tracked allowance.',
  },
  personal: {
    title: 'Personal leave setup guide',
    overview: 'Personal leave covers errands, appointments, and other short absences that are not illness or vacation.',
    best: allowance({
      'Paid entitlement': 'On if the company offers paid personal days',
      'Allowance amount': 'A small amount, such as 2',
      'Grant method': 'Annual front-load',
      'New hire proration': 'Prorate first period',
      'Advanced rules': 'Track the balance; leave accrual off',
    }),
    why: 'A small yearly bank is predictable and needs no posting during the year.',
    stricter: 'Block approval when further personal time must be taken as vacation or unpaid leave.',
    simpler: 'Leave the entitlement and tracking off when managers agree on personal time case by case.',
    example: '2 days give 16 hours. A 3-hour appointment leaves 13.',
    guidance: 'Offer a small allowance with warnings, or keep it manual.',
  },
  emergency: {
    title: 'Emergency leave setup guide',
    overview: 'Emergency leave is for urgent events at home or in the family that cannot wait for planning.',
    best: allowance(),
    why: 'The first need is a quick answer. Pay can be decided during review.',
    tracking: 'Track a balance once the company formalizes a bank of paid emergency hours, and start with warnings.',
    example: 'An employee is called away mid-shift. The manager approves 4 hours and chooses paid or unpaid.',
    guidance: 'Keep it manual unless the company has a formal emergency bank.',
  },
  family: {
    title: 'Family / Parental leave setup guide',
    overview: 'This leave covers a new child or caring for a relative, and can last from hours to months.',
    best: allowance(),
    why: 'Eligibility, length, and pay often follow outside rules that one allowance cannot describe.',
    tracking: 'Track a balance when a written policy grants a fixed paid amount, and start with warnings.',
    example: 'HR records six weeks of parental leave to keep the schedule clear, and handles pay separately.',
    guidance: 'Keep it manual and reviewed by HR until the company has a formal policy.',
  },
  compassionate: {
    title: 'Compassionate leave setup guide',
    overview: 'Compassionate leave gives time for bereavement or a serious illness of somebody close.',
    best: allowance(),
    why: 'It is needed per event rather than per year, and calls for a manager’s judgment.',
    tracking: 'Track a balance when the company grants a fixed number of paid days a year, and start with warnings.',
    documentation:
      'Mark it as attachment-required only when policy asks for it, and allow the document to follow later.',
    example: 'A manager approves three paid days for a funeral without any balance check.',
    guidance: 'Keep it manager-guided, and track it only if the company has a formal bank.',
  },
}
