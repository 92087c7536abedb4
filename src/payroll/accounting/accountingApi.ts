// The two accounting services answer one family of requests, each under its own prefix.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type {
  AccountingProvider,
  ConnectionStatus,
  JournalPreviewLine,
  MappingValidation,
  PayrollExportAnswer,
} from './accountingRecords'

interface OfPayroll {
  payroll_id: number | string
}

function requestsOf(provider: AccountingProvider) {
  const prefix = `/integrations/${provider}`
  return {
    status: () => bodyOf(apiClient.get<ConnectionStatus>(`${prefix}/status`)),
    validate: () => bodyOf(apiClient.get<MappingValidation>(`${prefix}/validate`)),
    previewExport: (payload: OfPayroll) =>
      bodyOf(apiClient.post<{ journal_lines?: JournalPreviewLine[] }>(`${prefix}/export-preview`, payload)),
    exportPayroll: (payload: OfPayroll) =>
      bodyOf(apiClient.post<PayrollExportAnswer>(`${prefix}/export-payroll`, payload)),
  }
}

export const accountingApi = { xero: requestsOf('xero'), quickbooks: requestsOf('quickbooks') }

/** For `invalidates`: all that is known about one service. */
export const accountingQueries = (provider: AccountingProvider) => ({ queryKey: ['accounting', provider] })

export const connectionStatusQuery = (provider: AccountingProvider) =>
  queryOptions({
    queryKey: [...accountingQueries(provider).queryKey, 'status'],
    queryFn: accountingApi[provider].status,
  })

export const mappingValidationQuery = (provider: AccountingProvider) =>
  queryOptions({
    queryKey: [...accountingQueries(provider).queryKey, 'validation'],
    queryFn: accountingApi[provider].validate,
  })
