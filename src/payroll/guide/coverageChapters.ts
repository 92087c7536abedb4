/*
 * Holds the text of the payroll guide as data: what is covered per country, how pay is put
 * together, the steps of a run, and what happens after finalizing. The smaller constants are
 * assembled into COVERAGE_CHAPTERS, which the guide drawer maps to one titled block per chapter.
 * Almost all of it is fixed wording that does not follow the payroll code, so a change in
 * behaviour needs an edit here too. The exception is the list of U.S. states, which is read from
 * the shared region data when the module loads.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import { noIncomeTaxStates } from '../shared/payrollRegions'

/**
 * Puts the same mark before each item and returns a new array in the same order: `marked('❌',
 * ['Local and city taxes'])` gives `['❌ Local and city taxes']`. An empty list stays empty.
 */
const marked = (mark: string, items: string[]) => items.map((item) => `${mark} ${item}`)

/**
 * One object used in both country lists, so an edit shows up in both chapters. It has no title and
 * therefore reads as a note between or after the titled sections.
 */
const DEFAULTS_NOTE: GuideSection = {
  text: 'The pay frequency starts from the company default in the Company Profile, and recurring deductions from each employee’s profile. You can change both for a single run.',
}

/**
 * The states line is built by spreading `noIncomeTaxStates` and joining it with commas, so entries
 * A and B give "✓ A, B". The points under it are fixed text: adding or removing a state there
 * changes the list, but not the sentence about Washington or the claim about all other states.
 */
const UNITED_STATES: GuideSection[] = [
  {
    title: 'Supported (core compliance):',
    text: marked('✅', [
      'Federal income tax',
      'State withholding, in the states that can be finalized only',
      'Social Security and Medicare',
      'Employer FUTA and SUTA, as employer-only amounts',
      'PTO and time tracking',
      'Shift premiums, as taxable earnings',
      'Flat union dues',
      'Flat garnishments',
      'Exports as PDF, CSV and XLSX',
      'W-2 forms',
    ]),
  },
  {
    title: '🧾 Enterprise 401(k) (U.S.)',
    text: [
      'Set the company’s defaults on the retirement plan page.',
      'An employee who wants something else gets an election of their own in the employee profile.',
      'Contributions stop at the annual limit and resume next year.',
      'On the W-2, deferrals reduce Box 1, leave Boxes 3 and 5 as they are, and add up in Box 12, code D.',
      'Without a plan, nothing is contributed.',
    ],
  },
  {
    title: 'Not supported / not automated:',
    text: marked('❌', ['Local and city taxes', 'Special payroll taxes', 'Garnishment workflows (limits, remittance)']),
  },
  DEFAULTS_NOTE,
  {
    title: '📍 States Fully Supported for Finalize (2026)',
    text: `✓ ${[...noIncomeTaxStates].join(', ')}`,
    points: [
      'All other states have a raw preview only, which shows warnings and blocks finalize.',
      'Local taxes are handled outside Korvanta.',
      'Washington has no state income tax; its state programs are handled outside Korvanta.',
    ],
  },
]

/**
 * Unlike the U.S. list, nothing here is derived from region data. The exclusion of Québec is
 * worded in the first title, in the first item and in the unsupported list, so a change in
 * coverage touches all three.
 */
const CANADA: GuideSection[] = [
  {
    title: 'Supported (ex‑Québec):',
    text: marked('✅', [
      'Federal and provincial income tax outside Québec',
      'CPP, including exempt employees',
      'EI, including exempt employees',
      'Vacation pay and accrual',
      'Statutory holiday pay',
      'Paid and unpaid leave',
      'The basic personal amount, tracked through the year',
      'T4 boxes 14, 16/26, 18/24, 22, 40 and 44',
      'Records of Employment as PDF or XML',
      'Flat union dues and garnishments',
      'Non-taxable reimbursements',
    ]),
  },
  {
    title: '🧾 RRSP (Canada)',
    text: [
      'RRSP contributions are set for each employee, in the employee profile.',
      'There is no company default.',
      'There is no company-wide cap: each employee watches their own contribution room.',
      'An employer match may be a taxable benefit. Ask your accountant.',
    ],
  },
  {
    title: 'Not supported / not automated:',
    text: marked('❌', [
      'Québec payroll',
      'Taxation of benefits that depends on the plan',
      'Garnishment workflows (limits, remittance)',
    ]),
  },
  DEFAULTS_NOTE,
]

/**
 * The third entry states the pay formula in words. With $2,000 base, $80 vacation pay and $20
 * tips, gross is $2,100; $400 of deductions and a $50 reimbursement then give $1,750 net. The
 * reimbursement is added after the deductions, which is why it leaves gross alone.
 */
const HOW_IT_WORKS = [
  'A payroll has four sources: the company’s default pay frequency, the employee profile, approved time and leave, and your own overrides. Every finalize is entered in the audit log.',
  'In the United States, retirement follows the company plan unless the employee has an election. In Canada it follows the employee profile.',
  'Gross pay is base earnings plus vacation pay plus taxable extras. Deductions are taxes, statutory contributions, retirement, union dues, garnishment and other deductions. Net pay is gross pay minus deductions plus non-taxable reimbursements.',
  'T4 slips, W-2 forms and Records of Employment are built from finalized payroll.',
]

/**
 * Passed as `steps` rather than `text`, in the order in which a run is done: approvals come before
 * the preview because only approved time is paid. Each entry opens with its name in inline markup.
 */
const STEPS = [
  '<strong>Set up employees:</strong> hourly rate, work location and recurring deductions.',
  '<strong>Approve time & leave:</strong> only approved shifts and payroll-ready leave are paid.',
  '<strong>Load preview:</strong> choose the employee and the pay period.',
  '<strong>Adjust earnings:</strong> add this period’s bonus, tips, commission or premium.',
  '<strong>Adjust deductions:</strong> check the pre-filled amounts, and change them for this run.',
  '<strong>Validate & finalize:</strong> clear the warnings, check net pay, then download or send the payslip.',
  '<strong>Raw data & exports:</strong> hand the period to your accountant or payroll provider.',
  '<strong>Year-end:</strong> generate T4 slips and W-2 forms.',
]

/**
 * Array order is the order on screen, and the title is the React key, so no two chapters may share
 * one. The year stands in the first two titles here and in the title of the U.S. states section;
 * the three have to change together.
 */
export const COVERAGE_CHAPTERS: { title: string; sections: GuideSection[] }[] = [
  { title: '🇺🇸 U.S. Payroll Coverage (2026)', sections: UNITED_STATES },
  { title: '🇨🇦 Canadian Payroll Coverage (2026)', sections: CANADA },
  { title: 'How Korvanta Payroll Works (US & Canada)', sections: [{ text: HOW_IT_WORKS }] },
  {
    title: 'Step-by-Step: Running Payroll',
    sections: [
      { steps: STEPS },
      { text: 'Workflows pass finalized data on. Payments and tax remittances stay outside Korvanta.' },
    ],
  },
  {
    title: 'New pay periods start fresh',
    sections: [
      {
        text: 'Another employee, region, period or pay frequency starts a new run: one-off amounts go back to 0, recurring deductions to the employee’s defaults, and the preview has to be loaded again. Each finalized period is stored as a snapshot of its own.',
      },
    ],
  },
  {
    title: 'Finance automation (QuickBooks/Xero + Zapier)',
    sections: [
      {
        points: [
          'QuickBooks and Xero are native exports that post a balanced payroll journal.',
          'Every other workflow target emits the event <code>payroll.payment_requested</code>.',
          'The status chip under “Advanced: Send payroll workflow” shows how far a request has come.',
          'Connect and map the books, and add event hooks for Zapier, under Settings → Integration activity.',
        ],
      },
    ],
  },
  {
    title: 'Payroll exports & workflows (important)',
    sections: [
      {
        text: 'A native export carries a journal of wages, withholdings and net pay. The automation event carries the finalized payroll: employee, period and totals. <strong>Neither starts a payment.</strong>',
      },
    ],
  },
  {
    title: 'Audit & corrections',
    sections: [
      {
        text: 'To correct a period, finalize it again: exports use the latest finalize. The finalization audit shows who finalized or overwrote a period, and what changed.',
      },
    ],
  },
]
