// The shift attestation (a question to an employee about a shift), and the manager's requests to list and review them.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { allTimeEntryQueries, type TimeEntryParams } from './timeEntriesApi'
import type { TimeEntryEmployee } from './timeEntry'

export type AttestationStatus = 'pending' | 'submitted' | 'reviewed'
export type AttestationTrigger = 'missed_break' | 'short_break' | 'early_clock_out' | 'injury_free'

export interface ShiftAttestation {
  id: number
  recruiter_id?: number
  employee?: TimeEntryEmployee | null
  employee_name?: string
  date?: string
  status?: AttestationStatus
  trigger_type?: AttestationTrigger
  trigger_label?: string | null
  prompt_text?: string
  /** "yes_no" for a confirmation; anything else is a choice among `options`. */
  response_type?: string
  options?: { value: string; label: string }[] | null
  response_value?: string | null
  comment?: string | null
  /** Already written in the shift's local time. */
  actual_start_local?: string | null
  actual_end_local?: string | null
  break_recorded_minutes?: number | null
  break_expected_minutes?: number | null
  submitted_at?: string | null
}

export interface AttestationList {
  items: ShiftAttestation[]
  /** Counts over the filtered range; a missing one is 0. */
  summary: Partial<Record<AttestationStatus | AttestationTrigger, number>>
}

interface AttestationParams extends TimeEntryParams {
  trigger_type?: AttestationTrigger
}

const ATTESTATIONS = '/manager/time-entries/attestations'

export async function listTimeAttestations(params: AttestationParams = {}): Promise<AttestationList> {
  const { data } = await apiClient.get<Partial<AttestationList> | null>(ATTESTATIONS, { params })
  return { items: toList(data?.items), summary: data?.summary ?? {} }
}

export const timeAttestationsQuery = (params: AttestationParams) =>
  queryOptions({
    queryKey: [...allTimeEntryQueries.queryKey, 'attestations', params],
    queryFn: () => listTimeAttestations(params),
  })

export const reviewTimeAttestation = (id: number) =>
  bodyOf(apiClient.post(`${ATTESTATIONS}/${pathSegment(id)}/review`, {}))

/** Unlike the list it is sent "all" and empty dates as they are. */
export const getAttestationsCsv = (params: TimeEntryParams & { trigger_type: AttestationTrigger | 'all' }) =>
  bodyOf(apiClient.get<Blob>(`${ATTESTATIONS}/export`, { params, responseType: 'blob' }))
