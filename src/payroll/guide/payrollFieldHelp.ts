/**
 * Supplies the explanations behind the payroll editor's help button, grouped by the kind of amount
 * they concern. PayrollFieldHelpDrawer maps each group to a section and each label with its
 * explanation to one bullet. Both orders are kept, so the data is laid out as it should be read.
 */
interface PayrollFieldHelpGroup {
  /**
   * Becomes the section's heading in the drawer.
   */
  title: string
  /** Explanations by label. */
  items: Record<string, string>
}

/**
 * Labels are object keys, so they must be unique within a group but may recur in another. The
 * texts spell out where an amount enters the calculation: $80 of tips raises gross pay by $80,
 * while a $45 reimbursement raises net pay by $45 and leaves gross and taxes as they were. A
 * change to either rule has to be carried over to the matching line under "Examples" as well.
 */
export const PAYROLL_FIELD_HELP: PayrollFieldHelpGroup[] = [
  {
    title: 'Earnings (taxable)',
    items: {
      'Bonus / Commission / Tips':
        'One-off extras of this period. $80 of tips adds $80 to gross pay, and is taxed with the rest of it.',
      'Shift Premium': 'Extra pay for night, evening or weekend work. It is taxed like wages.',
      'Travel / Allowances':
        'Taxable allowances, such as a per diem or a small bonus. Use it when the employee owes you no receipt.',
      'Vacation Pay': 'Calculated from the vacation percent. Type an amount only to override it for this period.',
    },
  },
  {
    title: 'Reimbursements (non-taxable)',
    items: {
      'Non-taxable Reimbursement':
        'Repays an expense. It is added to net pay, and changes neither gross pay nor taxes.',
    },
  },
  {
    title: 'Deductions',
    items: {
      'Union Dues': 'Dues that the employee pays. They reduce net pay, and add up in Box 44 of the T4.',
      Garnishment:
        'A flat legal deduction, such as child support. It reduces net pay; limits and remittance are up to you.',
      'Other Deduction': 'Anything else to withhold this once, such as a uniform or an advance.',
    },
  },
  {
    title: 'Taxes & Statutory (auto)',
    items: {
      'Federal/State/Provincial tax': 'Calculated from taxable pay, the work location and the pay frequency.',
      'CPP / EI (Canada)': 'Withheld from Canadian pay, unless the employee profile marks the employee as exempt.',
      'FICA / Medicare (US)': 'Calculated as fixed percentages of U.S. wages, before any 401(k) deferral.',
    },
  },
  {
    title: 'Examples',
    items: {
      'Simple case': 'A regular period needs no edits: load the preview, check the totals, finalize.',
      Tips: 'The employee earned $120 in card tips: enter 120 under Tip / Gratuity.',
      Reimbursement: 'The employee bought $45 of supplies: enter 45, and net pay rises by exactly $45.',
    },
  },
  {
    title: 'CPP/EI exemptions (Canada)',
    items: {
      'When to check CPP exempt':
        'Rarely: for example under 18, over 70, or after an election to stop. Your accountant or HR sets it in the employee profile.',
      'When to check EI exempt':
        'Rarely: for example for some owners and their relatives. Your accountant or HR sets it in the employee profile.',
    },
  },
]
