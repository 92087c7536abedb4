/**
 * Holds the worked payroll cases that the guide's scenarios tab lists. PayrollScenariosPanel walks
 * the array in order, numbers the entries by position and shows title, rule and field names, with
 * the story behind a help tip. The entries are constants: their amounts are written out by hand
 * and nothing here calculates them, so a change to a payroll rule leaves them untouched until they
 * are edited. The four properties are required, so a case with nothing to enter still needs an
 * empty `fields` array.
 */
interface PayrollScenario {
  /**
   * Used three times by the panel: as the heading after the number, as the React key and as the
   * subject of the help tip. It must therefore be unique in the array, and should not carry a
   * number of its own, since the panel adds one.
   */
  title: string
  /**
   * States the rule and what to enter, and is in view without opening the help tip, so it has to
   * make sense without the story. The panel renders it as plain React text: a tag such as
   * <strong>, which the chapter texts do use, would appear here letter by letter.
   */
  detail: string
  /** Shown as they are. */
  fields: string[]
  /**
   * Applies the rule in `detail` to one set of figures, so the two must agree. For overtime, 40 ×
   * $20 = $800 and 6 × $30 = $180 make the $980 shown. For the holiday, 8 × $22 × 1.5 = $264. For
   * sick leave, 64 worked hours plus the 8 paid ones give 72, and the 8 unpaid hours are left out.
   */
  story: string
}

/**
 * Some figures hang together across entries or with the chapters. The T4 case continues the first
 * one: 26 periods of $2,000 make its $52,000, so changing the 80 hours or the $25 rate means
 * changing both. The W-2 case takes the $2,400 deferral off Box 1 alone ($48,000 − $2,400 =
 * $45,600), as the U.S. chapter says. In the call center case $1,520 + $60 + $100 + $20 is the
 * $1,700 gross, before dues and garnishment. In the capped 401(k) case the smaller of $300 desired
 * and $200 left applies.
 */
export const PAYROLL_SCENARIOS: PayrollScenario[] = [
  {
    title: 'Standard pay period',
    detail:
      'The employee worked their approved shifts and nothing else happened. Load the preview, check it and finalize.',
    fields: [],
    story:
      'Real-life example: Ava in Toronto has 80 approved hours at $25. The preview shows $2,000 gross with taxes, CPP and EI taken off; her manager finalizes it as it stands.',
  },
  {
    title: 'Tips received',
    detail:
      'Enter the period’s tips under Tip / Gratuity. They are taxable and part of gross pay, so do not enter them again as a bonus.',
    fields: ['tip'],
    story:
      'Real-life example: Leo in Calgary earned $1,500 in wages and $220 in card tips. With 220 entered, his gross pay is $1,720 and all of it is taxed.',
  },
  {
    title: 'Overtime hours',
    detail:
      'Approved hours beyond the overtime threshold of the work location are split off and paid at the overtime rate. There is nothing to enter.',
    fields: ['hours_worked', 'regular_hours', 'overtime_hours'],
    story:
      'Real-life example: Mia in Austin works 46 hours in one week at $20. She is paid 40 regular hours and 6 overtime hours at $30: $980.',
  },
  {
    title: 'Statutory holiday worked',
    detail:
      'Hours worked on a statutory holiday are paid at the configured holiday rate. If you have agreed on more, override the result by adding the difference as a shift premium.',
    fields: ['holiday_hours', 'holiday_pay'],
    story:
      'Real-life example: Noah in Halifax works 8 hours on Canada Day at $22. At one and a half times his rate, his holiday pay is $264.',
  },
  {
    title: 'Shift premium',
    detail: 'Enter the period’s total premium for night, evening or weekend work. It is added to gross pay and taxed.',
    fields: ['shift_premium'],
    story: 'Real-life example: Zoe in Winnipeg gets $2 more for each of 30 night hours. Her manager enters 60.',
  },
  {
    title: 'Bonus + commission',
    detail:
      'Both are one-time, taxable and back at 0 in the next run. For a bonus-only run, choose dates without approved hours and enter just the bonus.',
    fields: ['bonus', 'commission'],
    story:
      'Real-life example: Omar in Miami earns a $500 bonus and $340 of commission. His gross pay rises by $840 in this period only.',
  },
  {
    title: 'Union dues',
    detail:
      'Dues reduce net pay and add up in Box 44 of the T4. Set the usual amount in the employee profile, and every run starts with it.',
    fields: ['union_dues'],
    story: 'Real-life example: Grace in Hamilton pays $25 a period. After 26 periods her T4 shows $650 in Box 44.',
  },
  {
    title: 'Garnishment',
    detail:
      'A flat legal deduction, shown on the payslip under its own name. Keep it as a default in the employee profile while the order runs; you remit it yourself.',
    fields: ['garnishment'],
    story:
      'Real-life example: A court orders $150 a period from Ben in Reno. His net pay is $150 lower, and his employer sends the money on.',
  },
  {
    title: 'Non-taxable reimbursement',
    detail: 'Repays an expense on top of net pay. It is no part of gross pay and is not taxed.',
    fields: ['non_taxable_reimbursement'],
    story:
      'Real-life example: Ivy in Ottawa bought $64 of towels for the studio. Her gross pay and taxes stay the same, and she receives $64 more.',
  },
  {
    title: 'Vacation override',
    detail:
      'For a one-off payout, type the amount under Vacation Pay and turn on “Include Vacation in Gross?”. With the switch off it is only accrued.',
    fields: ['vacation_pay', 'include_vacation_in_gross'],
    story:
      'Real-life example: Sam in Victoria asks for $600 of his accrued vacation pay. His manager enters 600 and turns the switch on; it is paid and taxed in this period.',
  },
  {
    title: 'Paid vs. unpaid sick leave',
    detail:
      'Leave is paid or unpaid as it was approved under time and leave. Paid hours count once they are ready for payroll; unpaid hours are shown, and add no wages.',
    fields: ['hours_worked', 'paid_leave_hours', 'unpaid_leave_hours'],
    story:
      'Real-life example: Nina in Regina works 64 hours and has one paid and one unpaid sick day of 8 hours each. She is paid for 72 hours.',
  },
  {
    title: 'Parental leave + top-up',
    detail:
      'Approved parental leave is marked on the payroll. Enter what the company pays on top of public benefits as a top-up, which is taxable.',
    fields: ['parental_leave_hours', 'parental_top_up'],
    story:
      'Real-life example (Canada): Chloe in Ontario receives EI benefits, and her employer adds $400 a period as a top-up. Real-life example (U.S.): Dan in Texas is on unpaid leave, and his employer pays a $700 top-up, which is his whole gross pay.',
  },
  {
    title: 'Medical/dental/life insurance',
    detail:
      'The employee’s share of each premium reduces net pay. Defaults come from the employee profile, and can be changed for one run.',
    fields: ['medical_insurance', 'dental_insurance', 'life_insurance'],
    story:
      'Real-life example: Ruth in Seattle pays $45, $12 and $5 a period. The three amounts are pre-filled, and take $62 off her net pay.',
  },
  {
    title: 'Retirement contributions',
    detail:
      'The employee’s retirement or RRSP amount reduces net pay. The employer’s share is a cost of the company, and does not.',
    fields: ['retirement_amount', 'retirement_employer', 'rrsp', 'rrsp_employer'],
    story:
      'Real-life example: Liam in Edmonton puts 5 % of $2,000 into his RRSP, and his employer matches 3 %. He contributes $100, the company $60.',
  },
  {
    title: 'CPP/EI exemptions (Canada)',
    detail:
      'These rare flags stand in the employee profile. While one is set, that contribution is not withheld. Ask your accountant first.',
    fields: ['cpp_exempt', 'ei_exempt'],
    story:
      'Real-life example: Walter in Moncton is 71, so his profile is marked CPP exempt. His payslip shows EI and income tax, and no CPP.',
  },
  {
    title: 'Travel allowance (taxable)',
    detail:
      'A fixed allowance is taxable pay. Repaying an actual expense against a receipt is a non-taxable reimbursement.',
    fields: ['travel_allowance', 'non_taxable_reimbursement'],
    story:
      'Real-life example: Tara in Saskatoon gets a $100 car allowance and hands in an $18 parking receipt. The $100 is taxed, the $18 is not.',
  },
  {
    title: 'Remote US vs Canada',
    detail:
      'The tax rules follow the place where the employee works, not the company’s address. Keep country and province or state right in each remote employee’s profile.',
    fields: ['region', 'state', 'province'],
    story:
      'Real-life example: A Toronto studio employs Kim, who works from Florida. Her payroll runs under United States and FL, with FICA and Medicare instead of CPP and EI.',
  },
  {
    title: 'ROE trigger (Canada)',
    detail:
      'When an employee’s earnings are interrupted, create a Record of Employment. It is built from finalized payroll, so finalize the last period first.',
    fields: ['ei_amount', 'insurable_earnings'],
    story:
      'Real-life example: Paul in Sudbury leaves on June 14. His manager finalizes his last $1,400, then creates the ROE with his insurable hours and earnings filled in.',
  },
  {
    title: 'T4 year-end check (Canada)',
    detail:
      'Finalized payroll feeds income, CPP, EI, tax, insurable and pensionable earnings, taxable benefits and union dues. Correct a period by finalizing it again, then generate the slips.',
    fields: ['box14', 'box16', 'box18', 'box22', 'box24', 'box26', 'box40', 'box44'],
    story:
      'Real-life example: Ava’s 26 payslips in Ontario add up to $52,000 gross. Her T4 shows that in Box 14, and the year’s income tax in Box 22.',
  },
  {
    title: 'W-2 year-end check',
    detail: 'Finalized payroll feeds the three wage boxes and the three taxes withheld from them.',
    fields: ['box1', 'box3', 'box5', 'box2', 'box4', 'box6'],
    story:
      'Real-life example: Mia in Texas earned $48,000 and deferred $2,400. Box 1 shows $45,600; Boxes 3 and 5 show $48,000.',
  },
  {
    title: 'Call center mixed shift example',
    detail:
      'Hours come from approved shifts. Enter the premium, bonus and tips; dues and garnishment are pre-filled from the profile.',
    fields: ['hours_worked', 'shift_premium', 'bonus', 'tip', 'union_dues', 'garnishment'],
    story:
      'Real-life example: Raj in Mississauga has 80 hours at $19, a $60 premium, a $100 bonus and $20 in tips: $1,700 gross. Taxes, $25 of dues and a $75 garnishment come off.',
  },
  {
    title: 'US 401(k) — Enterprise default with cap enforcement',
    detail:
      'Without an election, the company plan’s default is deferred until the annual limit is reached. The preview warns in the period that reaches it.',
    fields: ['retirement_plan', 'us_401k_employee_applied', 'taxable_wages_federal', 'w2_box12D'],
    story:
      'Example: the plan defers 5 % up to $23,000. With $200 of the limit left and $300 desired, $200 is applied, and contributions resume in January.',
  },
  {
    title: 'US 401(k) — Employee election overrides default',
    detail:
      'An election in the employee profile takes the place of the plan’s default from its start date on. The annual limit still holds.',
    fields: ['employee_retirement_election', 'us_401k_employee_applied'],
    story: 'Example: the default is 5 %, and Dana elects 6 %. Of $2,000 gross, $120 is deferred instead of $100.',
  },
]
