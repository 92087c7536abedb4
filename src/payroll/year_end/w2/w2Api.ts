/*
 * Holds the requests for W-2 forms and wraps the two reads, list and summary, as React Query
 * options. The list's key starts with that of `formLists('w2')`, so invalidating the shorter key
 * reaches the lists of all years and employees. Both keys carry the year and employee, which keeps
 * each selection's answer apart in the cache.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { fetchFile } from '../../common/payrollFiles'
import { allPayrollQueries } from '../../common/payrollQueries'
import { type FormDecision, formLists, listTaxForms, type TaxFormFilter } from '../yearEndForms'
import type { W2Draft, W2EmployeeSummary, W2Form } from './w2Form'

const W2 = '/yearend/w2'

export const w2Api = {
  summary: (employeeId: number | null, year: number) =>
    bodyOf(apiClient.get<W2EmployeeSummary>(`${W2}/summary/${employeeId}`, { params: { year } })),
  /** A listed form as it is stored by now. */
  async reload({ id, year, employee_id }: W2Form): Promise<W2Form> {
    // Reads the list for the form's own year and employee and picks the form by id; one that is no
    // longer in that list counts as deleted.
    const forms = await listTaxForms<W2Form>('w2', { year, employeeId: employee_id })
    const form = forms.find((one) => one.id === id)
    if (!form) throw new UserError('This form has been deleted.')
    return form
  },
  create: (form: W2Draft) => apiClient.post(`${W2}/create`, form),
  update: (id: number, changes: W2Draft | { status: FormDecision }) => apiClient.put(`${W2}/${id}/update`, changes),
  remove: (id: number) => apiClient.delete(`${W2}/${id}/delete`),
  /** The year's electronic filing file. */
  async efw2(year: number) {
    // Works in two steps: the POST names the file, then fetchFile gets it. An answer without an
    // address ends in an error before the second step.
    const { data } = await apiClient.post<{ download_url?: string }>(`${W2}/generate-efw2`, { year })
    if (!data?.download_url) throw new Error('The answer names no file.')
    return fetchFile(data.download_url)
  },
}

export const w2FormsQuery = ({ year, employeeId }: TaxFormFilter) =>
  queryOptions({
    queryKey: [...formLists('w2').queryKey, year, employeeId],
    queryFn: () => listTaxForms<W2Form>('w2', { year, employeeId }),
  })

export const w2SummaryQuery = ({ year, employeeId }: TaxFormFilter) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'w2', 'summary', year, employeeId],
    // A null employee would give a path ending in "summary/null"; `enabled` keeps the query from
    // starting by itself until one is chosen.
    queryFn: () => w2Api.summary(employeeId, year),
    enabled: employeeId !== null,
  })
