// What Records of Employment, T4 slips and W-2 forms have in common.
import { queryOptions } from '@tanstack/react-query'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { Question } from '@/core/ui/ask'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { allPayrollQueries } from '../common/payrollQueries'

export type TaxFormType = 't4' | 'w2'
export type YearEndRecordType = 'roe' | TaxFormType

/** The statuses that a manager gives; a new form has one of the back end's own. */
export type FormDecision = 'approved' | 'rejected' | 'issued'

export type Boxes = Record<string, string | number | null | undefined>

/** A T4 slip or a W-2 form. */
export interface TaxForm {
  id: number
  employee_id: number
  employee_name?: string
  status?: string
  json_boxes?: Boxes | null
}

export interface TaxFormFilter {
  year: number
  employeeId: number | null
}

export interface AuditEntry {
  timestamp?: string
  user_name?: string
  user_id?: number | string
  action?: string
  comment?: string
}

const today = new Date()
export const taxYearOptions = Array.from({ length: 6 }, (_, back) => today.getFullYear() - back)
/** Until the end of February the year before, whose slips are due by then. */
export const DUE_TAX_YEAR = today.getFullYear() - (today.getMonth() < 2 ? 1 : 0)

/** For `invalidates`: the lists of one kind of form. */
export const formLists = (type: YearEndRecordType) => ({ queryKey: [...allPayrollQueries.queryKey, type, 'list'] })

export async function listTaxForms<Form extends TaxForm>(type: TaxFormType, { year, employeeId }: TaxFormFilter) {
  const params = { year, employee_id: employeeId ?? undefined }
  return listIn<Form>((await apiClient.get(`/yearend/${type}/list`, { params })).data)
}

export function formOwner(form: TaxForm, directory: ReadonlyMap<number, Employee>): string {
  const employee = directory.get(Number(form.employee_id))
  return employee ? employeeName(employee) : form.employee_name || '-'
}

/** Asked before a form changes, or is taken back, that its employee may hold already. */
export const changeOfIssued = ({
  status,
  employee_name,
}: Pick<TaxForm, 'status' | 'employee_name'>): Question | null =>
  status === 'issued'
    ? {
        title: 'Change an issued form?',
        text: `${employee_name ?? 'The employee'} may have this form already.`,
        confirmLabel: 'Change the form',
      }
    : null

/** "t4_2026_Ava_Roy": a year's slips lie in one folder. */
export const formFileName = (type: TaxFormType, year: number, { employee_id, employee_name }: TaxForm) =>
  [type, year, employee_name || employee_id].join('_').replace(/[^\p{L}\p{M}\p{N}]+/gu, '_')

export const orHyphen = (value: string | number | null | undefined) => (value === '' ? '-' : (value ?? '-'))

/** An amount that was typed stays as it was entered. */
export const boxAmount = (value: string | number | null | undefined) =>
  typeof value === 'number' ? value.toFixed(2) : orHyphen(value)

export const shortDate = (timestamp: unknown) =>
  formatInZone(timestamp, resolveTimezone(), { year: 'numeric', month: 'numeric', day: 'numeric' }) || '-'

/** "Roe 17", "T4 17", "W2 17". */
export const auditActionKey = (type: YearEndRecordType, id: number) =>
  `${type.charAt(0).toUpperCase()}${type.slice(1)} ${id}`

export function auditTrailQuery(type: YearEndRecordType, id: number) {
  const params = { action: auditActionKey(type, id) }
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'audit-trail', params],
    queryFn: async () =>
      listIn<AuditEntry>((await apiClient.get('/audit/history', noCompanyHeaderConfig({ params }))).data),
  })
}
