/*
 * Holds the longest of the payroll articles as static sections. The sections follow a pay period
 * in its working order: schedule, recorded time, approval and leave, then earnings and deductions.
 * The two countries come next, since their rules act on those amounts. Preview, ledger posting and
 * year-end forms follow because each depends on a payroll that has been calculated or finalized.
 * The last section holds site paths for further reading.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The United States section separates previewing from finalizing. An employee in Florida can have
 * a payroll finalized, while one in New York gets a raw preview only, because that state taxes
 * wages. Union dues and garnishments are described as flat amounts that the user enters, and
 * another post says the same of garnishments, so keep the two in step. The path
 * /docs#payroll-coverage also appears in the post on reimbursements; if that anchor is renamed,
 * both strings need the change, as the compiler sees them as ordinary text.
 */
export default [
  {
    heading: 'Payday is the last step',
    paragraphs: [
      'A salary is the same every month. The pay of a stylist, a cleaner or a support agent depends on what happened on each day.',
      'By the time payroll is opened, the hours, breaks, swaps and tips are already history.',
      'If that history is wrong, no tax table can put it right.',
    ],
  },
  {
    heading: 'The schedule comes first',
    paragraphs: [
      'A shift says who was meant to work, when, and with which break.',
      'Swaps and approved leave are recorded in the same place, so the plan stays true as the week changes.',
    ],
  },
  {
    heading: 'Time is recorded where the work happens',
    paragraphs: [
      'Employees clock in, take breaks and clock out in their own workspace.',
      'Missed breaks and unusual punches are flagged for a manager while people still remember the day.',
    ],
  },
  {
    heading: 'Approval is the gate',
    paragraphs: [
      'A manager approves, corrects or rejects each time entry.',
      'Payroll draws on approved time, so an open question does not become a payment.',
    ],
  },
  {
    heading: 'Leave belongs in the same record',
    paragraphs: [
      'Paid and unpaid leave is requested, decided and counted in Korvanta.',
      'When payroll is prepared, the approved leave of the period is already there.',
    ],
  },
  {
    heading: 'Earnings beyond the hourly rate',
    paragraphs: [
      'Service pay has many parts: tips, commission, bonuses and shift premiums.',
      'Each has a field of its own, so a payslip can explain itself.',
      'Reimbursements are kept apart, since they repay a cost and are not wages.',
    ],
  },
  {
    heading: 'Deductions',
    paragraphs: [
      "Income tax and statutory amounts are calculated for the employee's region.",
      'Union dues and garnishments are flat deductions that you enter. Korvanta runs no garnishment workflow, and does not remit them.',
    ],
  },
  {
    heading: 'Canada',
    paragraphs: [
      'Canadian payroll covers federal and provincial income tax, CPP, EI, vacation pay and statutory holiday pay.',
      'Québec payroll is not supported.',
    ],
  },
  {
    heading: 'The United States',
    paragraphs: [
      "U.S. payroll covers federal income tax, Social Security and Medicare, and reports the employer's FUTA and SUTA.",
      'A payroll can be finalized in the states that have no income tax on wages. Other states have a raw preview only.',
      'Local and city taxes are not calculated.',
    ],
  },
  {
    heading: 'Preview, then finalize',
    paragraphs: [
      'The preview shows gross pay, every deduction and net pay before anything is final.',
      'Finalizing is recorded in the audit log, and the payslip becomes available to the employee.',
    ],
  },
  {
    heading: 'The books',
    paragraphs: [
      'A finalized payroll can be posted to QuickBooks or Xero as a balanced journal.',
      'For everything else there are PDF, CSV and XLSX exports.',
    ],
  },
  {
    heading: 'The end of the year',
    paragraphs: [
      'T4 slips and W-2 forms are prepared from the payrolls that you finalized.',
      'A Record of Employment can be created when somebody leaves a Canadian job.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: [
      'The overview is at /payroll.',
      'The details for each country are at /payroll/usa and /payroll/canada.',
      'The full list of what is and is not covered is at /docs#payroll-coverage.',
    ],
  },
] satisfies BlogSection[]
