// A slip is made once, and payroll may be corrected afterwards: what the two say is compared before the slip is relied on.
import { queryOptions } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { shortList } from '@/core/format'
import { toCents } from '@/core/money/cents'
import type { Question } from '@/core/ui/ask'
import { twoDecimals } from '../common/payrollFormat'
import { allPayrollQueries } from '../common/payrollQueries'
import { mapFields } from '../common/payrollRecord'
import { computePayDate, LONGEST_OFFSET } from '../editor/payDate'
import { type FinalizedPayrollRow, type LedgerAmount, sharedAmount } from '../ledger/finalizedPayrollRow'
import { payslipsEndingIn } from '../ledger/ledgerApi'
import { w2Api } from './w2/w2Api'
import {
  type Boxes,
  changeOfIssued,
  type FormDecision,
  listTaxForms,
  type TaxForm,
  type TaxFormType,
} from './yearEndForms'

const W2_BOXES = ['box1', 'box2', 'box3', 'box4', 'box5', 'box6'] as const

/** On a T4 the other boxes follow from these. */
const SUMS: Record<TaxFormType, [box: string, amount: LedgerAmount][]> = {
  t4: [
    ['box14', 'gross_pay'],
    ['box22', 'tax'],
    ['box44', 'union_dues'],
  ],
  w2: [
    ['box1', 'taxable_wages_federal'],
    ['box2', 'federal_tax_amount'],
    ['box3', 'taxable_wages_ss'],
    ['box5', 'taxable_wages_medicare'],
  ],
}

/** What was paid in the year, also for days of the year before. */
const payslipsOf = async (type: TaxFormType, year: number, employeeId?: number) =>
  (await payslipsEndingIn(addDays(`${year}-01-01`, -LONGEST_OFFSET), `${year}-12-31`, employeeId)).filter(
    (payslip) => computePayDate(payslip).startsWith(`${year}-`) && (payslip.region === 'us') === (type === 'w2'),
  )

const boxesFrom = (payslips: readonly FinalizedPayrollRow[], type: TaxFormType): Boxes =>
  Object.fromEntries(
    SUMS[type].map(([box, name]) => [box, payslips.length ? sharedAmount(payslips.map((row) => row[name])) : 0]),
  )

/** What finalized payroll comes to. */
const READERS: Record<TaxFormType, (employeeId: number, year: number) => Promise<Boxes>> = {
  t4: async (employeeId, year) => boxesFrom(await payslipsOf('t4', year, employeeId), 't4'),
  async w2(employeeId, year) {
    const { box_summary } = await w2Api.summary(employeeId, year)
    return mapFields(W2_BOXES, (key) => box_summary?.[key])
  },
}

export const payrollBoxesQuery = (type: TaxFormType, employeeId: number, year: number) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, type, 'boxes', employeeId, year],
    queryFn: () => READERS[type](employeeId, year),
  })

/** "Box 1: 1200.00, Box 2: 80.00": payroll's amounts where the form has others; empty when they agree. */
export const payrollDiffers = ({ json_boxes }: Pick<TaxForm, 'json_boxes'>, fromPayroll: Boxes = {}) =>
  Object.entries(fromPayroll)
    .filter(([key, amount]) => amount !== undefined && toCents(amount) !== toCents(json_boxes?.[key]))
    .map(([key, amount]) => `${key.replace('box', 'Box ').replace('_', ' ')}: ${twoDecimals(amount)}`)
    .join(', ')

export const nameOf = ({ employee_id, employee_name }: TaxForm) => employee_name ?? `Employee #${employee_id}`

function questionAbout(outdated: readonly string[], missing = ''): Question | null {
  const differs =
    outdated.length > 0 &&
    `Finalized payroll differs from the forms of: ${shortList(outdated)}. Make them anew first, unless they are meant to differ.`
  if (!differs && !missing) return null
  return {
    title: differs ? 'Payroll has other amounts by now' : 'Some forms are missing',
    text: [differs, missing].filter(Boolean).join(' '),
    confirmLabel: 'Use them as they are',
  }
}

/** What to ask before a form goes out that no longer agrees with payroll. */
export async function outdatedForm(type: TaxFormType, year: number, form: TaxForm) {
  const difference = payrollDiffers(form, await READERS[type](form.employee_id, year))
  return questionAbout(difference ? [`${nameOf(form)} (${difference})`] : [])
}

/** The same for a year's file. Its boxes are summed here: asking for each of 500 employees would take too long. */
export async function outdatedInYear(type: TaxFormType, year: number) {
  const [forms, payslips] = await Promise.all([listTaxForms(type, { year, employeeId: null }), payslipsOf(type, year)])
  const byEmployee = new Map<number | undefined, FinalizedPayrollRow[]>()
  for (const payslip of payslips)
    byEmployee.set(payslip.employee_id, [...(byEmployee.get(payslip.employee_id) ?? []), payslip])

  const sent = forms.filter(({ status }) => status !== 'rejected')
  const outdated = sent.filter(
    (form) => payrollDiffers(form, boxesFrom(byEmployee.get(form.employee_id) ?? [], type)) !== '',
  )
  for (const { employee_id } of sent) byEmployee.delete(employee_id)
  const missing = [...byEmployee.values()].map(([payslip]) => payslip?.employee_name ?? `#${payslip?.employee_id}`)
  return questionAbout(
    outdated.map(nameOf),
    missing.length ? `Paid in ${year}, but without a form that goes out: ${shortList(missing)}.` : '',
  )
}

/** What to ask before a listed form gets another status. */
export async function changedForm(type: TaxFormType, year: number, listed: TaxForm, latest: TaxForm, to: FormDecision) {
  if (to === 'issued') return outdatedForm(type, year, latest)
  const now = to === 'approved' && payrollDiffers(listed, latest.json_boxes ?? {})
  return now
    ? {
        title: 'Approve other amounts?',
        text: `The form of ${nameOf(latest)} has been changed: ${now}.`,
        confirmLabel: 'Approve these',
      }
    : changeOfIssued(latest)
}
