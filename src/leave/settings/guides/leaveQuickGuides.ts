// The balance rules to start with, for each leave type and for each field.

export const leaveSettingsGuidance = [
  {
    title: 'Track balance usage',
    body: 'Turn it on for leave that should reduce a tracked balance. Keep it off for case-by-case leave.',
  },
  {
    title: 'If balance is insufficient',
    body: 'Warn manager suits most teams, and Block approval suits strict ones. Allow a negative balance only when the company allows borrowing; approving available paid hours only is the advanced choice.',
  },
  { title: 'Deduct balance', body: 'Keep it on approval, so that pending requests never change balances.' },
  {
    title: 'Enable saved accrual policy',
    body: 'Turn it on only for leave that builds up over time: vacation, and sometimes sick leave.',
  },
  { title: 'Accrual unit', body: 'Use hours. They also fit hourly and partial-day leave.' },
  { title: 'Frequency', body: 'Monthly suits vacation. Choose None while accrual is not used.' },
  { title: 'Max balance hours', body: 'Leave it blank at first, and add a cap once the company has agreed on one.' },
  { title: 'Allow negative balance flag', body: 'Keep it off unless negative balances are company policy.' },
] as const

/**
 * The const assertion above keeps each title as a literal, so this is the union of the eight
 * titles. If the titles widened to string, the record below would accept any key and a misspelled
 * field would go unnoticed.
 */
type RuleField = (typeof leaveSettingsGuidance)[number]['title']

/**
 * The record type demands one value for each title, so renaming or adding a title above fails to
 * compile until this object follows. The order of the keys is also the order of the finished
 * lines. The values are typed as plain strings, which is why a guide may replace 'Off' with freer
 * wording such as 'Often on'.
 */
const MANUAL: Record<RuleField, string> = {
  'Track balance usage': 'Off',
  'If balance is insufficient': 'Warn manager',
  'Deduct balance': 'On approval',
  'Enable saved accrual policy': 'Off',
  'Accrual unit': 'Hours',
  Frequency: 'None',
  'Max balance hours': 'Blank',
  'Allow negative balance flag': 'Off',
}

/**
 * Turns each entry into one display line, for example Frequency with 'None' into "Frequency:
 * None". Entries come out in the order in which their keys were written, so the caller's object
 * decides the order of the list. It is exported because the setup guides build their lists from
 * other fields in the same way.
 */
export const recommendationLines = (values: Record<string, string>) =>
  Object.entries(values).map(([field, value]) => `${field}: ${value}`)

/**
 * Later spreads win, but a replaced key keeps its place: Frequency set to 'Monthly' still gives
 * the sixth line. With no argument the spread adds nothing, and the eight manual defaults come out
 * unchanged.
 */
const rules = (differences?: Partial<typeof MANUAL>) => recommendationLines({ ...MANUAL, ...differences })

/**
 * Its keys are read by name when the manager guide builds its topics, and the setup guide type
 * inherits them, so renaming one affects both.
 */
export interface LeaveQuickGuide {
  title: string
  /**
   * Becomes the status of the manager guide's topic. The setup guides drop this field.
   */
  subtitle: string
  overview: string
  /**
   * Holds finished "field: value" lines rather than keyed values, so a single setting can no
   * longer be looked up here.
   */
  best: string[]
  why: string
  example: string
  /**
   * From here on a field is optional, and the manager guide leaves out the line of one that is
   * missing or empty.
   */
  stricter?: string
  simpler?: string
  tracking?: string
  documentation?: string
}

/**
 * The manager guide turns these into topics in this order. Each list of rules states only where it
 * departs from the manual defaults: vacation replaces three lines and inherits five, while
 * emergency and family replace none. A change to a default therefore reaches every guide that does
 * not override that field, but the prose beside it has to be adjusted by hand.
 */
export const leaveQuickGuides: readonly LeaveQuickGuide[] = [
  {
    title: 'Vacation',
    subtitle: 'Usually the first leave type to track',
    overview: 'Vacation is planned ahead, and employees expect to know how much of it they have left.',
    best: rules({ 'Track balance usage': 'On', 'Enable saved accrual policy': 'Often on', Frequency: 'Monthly' }),
    why: 'Everybody sees the same balance, and managers keep room for exceptions.',
    example: 'An employee with 16 hours asks for 24. The manager sees the 8-hour shortage and decides.',
    stricter: 'Block approval when vacation may never be taken before it is earned.',
  },
  {
    title: 'Sick',
    subtitle: 'Usually tracked, but often needs more flexibility',
    overview: 'Sick leave comes without notice and is often recorded after the day itself.',
    best: rules({
      'Track balance usage': 'On',
      'Enable saved accrual policy': 'Off at first',
      Frequency: 'None or Monthly',
    }),
    why: 'Paid sick time stays visible without a low balance standing in the way of a real absence.',
    example: 'An employee with 4 hours left misses an 8-hour day. The manager is warned and settles the difference.',
    stricter: 'Block approval, or approve available paid hours only, when paid sick time has a firm limit.',
  },
  {
    title: 'Personal',
    subtitle: 'Often flexible, sometimes tracked',
    overview: 'Personal leave covers appointments, errands, and other short absences.',
    best: rules({ 'Track balance usage': 'On' }),
    why: 'A small tracked bank is fair to everybody and needs little upkeep.',
    example: 'An employee takes 3 of their 16 personal hours for an appointment and has 13 left.',
    simpler: 'Turn tracking off when personal time is unpaid or agreed case by case.',
  },
  {
    title: 'Emergency',
    subtitle: 'Usually manual, not strongly balance-managed',
    overview: 'Emergency leave is for urgent events that nobody could plan for.',
    best: rules(),
    why: 'Managers can answer at once and settle pay afterward.',
    example: 'An employee leaves at noon because of a burst pipe. The manager approves without a balance check.',
    tracking: 'Track it when the company grants a fixed number of paid emergency hours.',
  },
  {
    title: 'Family / Parental',
    subtitle: 'Usually manual unless the company has a mature policy',
    overview: 'Family and parental leave can be long, and often follows rules from outside the company.',
    best: rules(),
    why: 'Length and pay differ too much from case to case for one balance.',
    example: 'HR agrees on a parental leave with the employee, then records its dates so that no shifts are planned.',
    tracking: 'Track it when a written policy gives everybody the same paid family hours.',
  },
  {
    title: 'Compassionate',
    subtitle: 'Often sensitive, usually manager-guided',
    overview: 'Compassionate leave is for bereavement or serious illness in the family.',
    best: rules({ 'Track balance usage': 'Off, or on only when the company chooses to track it' }),
    why: 'Managers can respond to the person rather than to a number.',
    example: 'A manager approves three paid days after a death in the family.',
    documentation: 'Mark it as attachment-required only when company policy asks for a record of longer absences.',
  },
]
