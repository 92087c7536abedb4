/*
 * Holds the requests for T4 slips, all under one base path, and the query that loads the page's
 * list. Reads are unwrapped to their body and exports come as files, while the writes return what
 * the client gives. Callers reload the lists themselves after a write.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { fetchFile } from '../../common/payrollFiles'
import { type Boxes, type FormDecision, formLists, listTaxForms, type TaxFormFilter } from '../yearEndForms'
import type { T4Slip, T4ValidationResult, T4YearSummary } from './t4Slip'

const T4 = '/yearend/t4'

export const t4Api = {
  summary: (year: number) => bodyOf(apiClient.get<T4YearSummary>(`${T4}/${year}/summary`)),
  generate: (year: number) => apiClient.post(`${T4}/generate`, { year }),
  get: (id: number) => bodyOf(apiClient.get<T4Slip>(`${T4}/${id}`)),
  validate: (id: number) => bodyOf(apiClient.get<T4ValidationResult>(`${T4}/${id}/validate`)),
  setStatus: (id: number, status: FormDecision) => apiClient.put(`${T4}/${id}/update-status`, { status }),
  saveBoxes: (id: number, json_boxes: Boxes) => apiClient.put(`${T4}/${id}/boxes`, { json_boxes }),
  remove: (id: number) => apiClient.delete(`${T4}/${id}/delete`),
  slipXml: (id: number) => fetchFile(`${T4}/slip/${id}/export-xml`),
  // Same address as slipXml, but read as text so that it can be previewed instead of downloaded.
  slipXmlText: (id: number) => bodyOf(apiClient.get<string>(`${T4}/slip/${id}/export-xml`, { responseType: 'text' })),
  yearXml: (year: number) => fetchFile(`${T4}/${year}/export-xml`),
}

/** The slips and, for a manager, the year's totals: together, so that the two never disagree. */
export const t4YearQuery = ({ year, employeeId }: TaxFormFilter, isManager: boolean) =>
  queryOptions({
    queryKey: [...formLists('t4').queryKey, year, employeeId, isManager],
    // The key starts with that of the T4 lists, so invalidating those reloads this query as well.
    async queryFn() {
      // Both requests run at once, and if either fails the whole query fails. For anyone but a
      // manager no summary is requested and it stays null, which hides the totals.
      const [slips, summary] = await Promise.all([
        listTaxForms<T4Slip>('t4', { year, employeeId }),
        isManager ? t4Api.summary(year) : null,
      ])
      return { slips, summary }
    },
  })
