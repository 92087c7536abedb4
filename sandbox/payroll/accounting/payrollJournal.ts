/*
 * Turns a finalized payroll into journal lines for Xero or QuickBooks and plays posting them.
 * Debits and credits are derived separately from the payroll's figures, then given the tenant's
 * account codes and, on the debit side, a cost center. If an earlier version of the same run was
 * posted, its lines are reversed first. Posting checks the setup and the lock date, logs the
 * attempt either way, and marks the payroll only on success.
 */
import type { AccountingProvider, JournalPreviewLine, PayrollMappingKind } from '@/payroll/accounting/accountingRecords'
import type { StaffRequest } from '../../business/staffRoutes'
import { round } from '../../core/lists'
import { type Figures, type FinalizedPayroll, isSameRun, type Tenant } from '../data'
import { CATALOGS } from './books'
import { connectionOf, lockDateProblem, logSync, mappingsOf, setupProblem } from './connections'

type Entry = [kind: PayrollMappingKind, description: string, amount: number]

const debitsOf = (row: Figures): Entry[] => {
  // Vacation pay is split off only when the gross contains it, or wages would come out too low.
  // With a gross of 1000 that includes 40 vacation, 50 tips and 100 commission, wages are 810. The
  // debits thus add up to gross plus reimbursement.
  const vacation = row.include_vacation_in_gross ? row.vacation_pay : 0
  return [
    ['wages_expense', 'Wages', row.gross_pay - vacation - row.tip - row.commission],
    ['vacation_expense', 'Vacation pay', vacation],
    ['tips_expense', 'Tips', row.tip],
    ['commission_expense', 'Commission', row.commission],
    ['wages_expense', 'Reimbursement', row.non_taxable_reimbursement],
  ]
}

function creditsOf(row: Figures): Entry[] {
  const withheld: Entry[] = [
    ['withheld_income_tax', 'Income tax withheld', row.tax],
    ['withheld_cpp', 'CPP/QPP withheld', row.cpp_amount + row.qpp_amount],
    ['withheld_ei', 'EI/RQAP withheld', row.ei_amount + row.rqap_amount],
    ['withheld_fica', 'FICA withheld', row.fica_amount],
    ['withheld_medicare', 'Medicare withheld', row.medicare_amount],
  ]
  // What the named lines leave of the total deductions: 300 in all with 150 tax, 50 CPP and 20 EI
  // leaves 80. The credits thus add up to total deductions plus net pay.
  const others = withheld.reduce((rest, [, , amount]) => rest - amount, row.total_deductions)
  return [...withheld, ['net_payable', 'Other deductions', others], ['net_payable', 'Net pay', row.net_pay]]
}

/** Where the books file an employee's costs: by their department's mapping, else by the defaults. */
function costCenterOf(tenant: Tenant, provider: AccountingProvider, employeeId: number): string {
  const { department_id } = tenant.find('staff', employeeId)
  const [mapping] = tenant.rows(
    'tracking_mappings',
    (row) => row.provider === provider && row.local_id === department_id,
  )
  const defaults = connectionOf(tenant, provider)?.defaults ?? {}
  if (provider === 'quickbooks') {
    // Class and location fall back to the defaults separately, and a blank value counts as none.
    // Both together read "Services, Downtown".
    const names = [mapping?.qb_class_name || defaults.class_name, mapping?.qb_location_name || defaults.location_name]
    return names.filter(Boolean).join(', ')
  }
  // Xero mappings hold an option's id, so its name is looked up in the catalog. An unknown id
  // gives an empty string, and the lines then carry no cost center.
  const optionId = mapping?.tracking_option_id || defaults.tracking_option_id
  const options = CATALOGS.xero.tracking_categories?.flatMap((category) => category.options ?? [])
  return options?.find(({ id }) => id === optionId)?.name ?? ''
}

const isPosted = (provider: AccountingProvider, row: FinalizedPayroll) =>
  provider === 'xero' ? row.synced_xero : row.synced_quickbooks

/** Gross and reimbursement on one side, deductions and net pay on the other. */
function linesOf(tenant: Tenant, provider: AccountingProvider, row: FinalizedPayroll): JournalPreviewLine[] {
  const costCenter = costCenterOf(tenant, provider, row.employee_id)
  const mappings = mappingsOf(tenant, provider)
  // Amounts that round to zero get no line. A kind without a mapping still gets one, with an
  // undefined AccountCode, so a journal can be built before the mapping is complete.
  const linesOn = (side: 'Debit' | 'Credit', entries: Entry[]) =>
    entries
      .filter(([, , amount]) => round(amount))
      .map(([kind, description, amount]) => ({
        AccountCode: mappings.get(kind)?.account_code,
        Description: side === 'Debit' && costCenter ? `${description} (${costCenter})` : description,
        [side]: round(amount),
      }))
  return [...linesOn('Debit', debitsOf(row)), ...linesOn('Credit', creditsOf(row))]
}

/** A correction's journal first takes back the one that the books hold of an earlier version. */
export function journalOf(tenant: Tenant, provider: AccountingProvider, row: FinalizedPayroll): JournalPreviewLine[] {
  // Versions that this service never received are passed over, as there is nothing to take back.
  // at(-1) picks the last match in row order.
  const held = tenant
    .rows('finalized_payrolls', (one) => isSameRun(one, row) && one.version < row.version && isPosted(provider, one))
    .at(-1)
  const takenBack = held ? linesOf(tenant, provider, held) : []
  // Swaps the sides: a debit of 810 comes back as a credit of 810. The old lines are rebuilt with
  // the current mappings, so a mapping changed since then also applies to the reversal.
  return [
    ...takenBack.map(({ Debit, Credit, Description, ...line }) => ({
      ...line,
      Description: `Taken back: ${Description}`,
      ...(Debit === undefined ? { Debit: Credit } : { Credit: Debit }),
    })),
    ...linesOf(tenant, provider, row),
  ]
}

/** A payroll is posted once: a second sync answers with the first one's journal. */
export function postPayrollJournal(request: StaffRequest, provider: AccountingProvider, row: FinalizedPayroll) {
  // A setup problem is reported before a lock, and the lock is tested against the last day of the
  // pay period.
  const problem = setupProblem(request, provider, 'payroll') ?? lockDateProblem(request, provider, row.end_date)
  // Derived from the row's id, so repeated syncs get the same number: row 7 is MJ-1007 in Xero and
  // JE-1007 in QuickBooks.
  const journalId = problem ? null : `${provider === 'xero' ? 'MJ' : 'JE'}-${1000 + row.id}`
  logSync(request, { provider, object_type: 'payroll', external_id: journalId, error_message: problem ?? null })
  const posted =
    provider === 'xero'
      ? { synced_xero: true, xero_manual_journal_id: journalId }
      : { synced_quickbooks: true, quickbooks_journal_id: journalId }
  // A failed attempt leaves the payroll alone, so it cannot wipe the mark of an earlier success.
  if (journalId) request.change('finalized_payrolls', row.id, posted)
  return { journalId, problem }
}
