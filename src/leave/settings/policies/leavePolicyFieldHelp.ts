/** The explanation beside each control of a policy card, by the control's label. */
export const leavePolicyFieldHelp = {
  'Enable paid entitlement':
    'Turn this on only when the company gives this leave type as paid time off. If it is off, managers can still review requests manually, but no company allowance is configured here.',
  'Allowance amount':
    'The company allowance for this leave type. Example: enter 5 with Unit = Days for 5 paid sick days, or 40 with Unit = Hours for 40 hours.',
  Unit: 'Choose whether the allowance is entered in days or hours. The backend always tracks hours, so days are converted using Standard workday hours.',
  'Standard workday hours':
    'The standard number of hours in one workday for this policy. Used only to convert day-based allowances into hours.',
  'Grant method':
    'How the company gives this allowance. Opening balance is for setup, annual front-load is a yearly grant, and monthly/biweekly accrual means employees earn time over time.',
  'Policy year basis':
    "Defines the policy period. Calendar year starts Jan 1, company policy year uses your chosen month/day, and anniversary year follows each employee's hire anniversary.",
  'Start month': "For company policy year only. This is the month when the company's leave year starts.",
  'Start day': "For company policy year only. This is the day of the month when the company's leave year starts.",
  'Start basis':
    'Usually employee hire date. Use a custom effective date only when this policy should start from a specific company-defined date instead.',
  'Custom effective date': 'The date this policy starts when Start basis is custom effective date.',
  'Waiting period days':
    'How many days after the start basis the employee must wait before this paid entitlement becomes usable.',
  'New hire handling':
    'How to handle employees hired mid-period or mid-year. Prorate gives a proportional amount; start next cycle gives none until the next period; full period gives the whole amount.',
  'Cutoff day':
    'For cutoff-day handling. Hired on or before this day gets the current period; hired after this day starts next cycle.',
  'Auto-apply to new hires':
    'When enabled, this policy is intended to apply to future employees by default. Existing employees still need preview/apply before ledger-backed balances are created.',
  'Enable carryover':
    'Controls whether unused positive balance can move into the next policy year. This does not pay employees automatically.',
  'Carryover cap hours':
    'Maximum hours that can carry into the next policy year. Hours above this cap are shown as forfeited / payout-review hours in carryover preview.',
  'Track balance usage':
    'When enabled, approved paid leave can deduct from this leave balance. Keep it off for manual or case-by-case leave types.',
  'If balance is insufficient':
    "What managers can do when a paid request is larger than the employee's available balance: warn, block, allow negative, or approve only available paid hours.",
  'Deduct balance':
    'When the balance should be reduced. On approval is the safe current behavior because pending requests do not change balances.',
  'Enable saved accrual policy':
    'Stores the accrual policy for this leave type. It does not create ledger entries until the manager runs accrual preview/manual posting.',
  'Accrual unit':
    'The unit for accrual policy settings. Hours are recommended because they support hourly and partial-day leave clearly.',
  'Accrual rate':
    'How much balance is earned each accrual period. Example: 8 with Monthly frequency gives 8 hours per month.',
  Frequency:
    'How often the accrual rate is earned. Monthly is common for vacation; none means no saved accrual cadence.',
  'Max balance hours':
    'Optional cap for how high this balance can grow during accrual posting. Leave blank if the company has no cap yet.',
  'Allow negative balance flag':
    "Future-oriented flag for negative balance policy. For today's approval behavior, use If balance is insufficient and choose Allow negative balance.",
}

/**
 * The exact labels above, as a union. The controls type their `label` with it, so a control whose
 * label has no entry here, or is spelled differently, fails to compile instead of showing an empty
 * tip. Rewording a label therefore means changing the key and the control together, while the
 * explanation itself can be edited freely. The object must stay without a wide annotation such as
 * `Record<string, string>`: its keys would then widen to any string and the check would be lost.
 * Two controls with the same label would share one explanation, so labels have to be distinct
 * across all groups of a card.
 */
export type PolicyFieldLabel = keyof typeof leavePolicyFieldHelp
