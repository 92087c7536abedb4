import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { loadSalesReps } from '../reps/salesRepsApi'
import { crmApi } from './crmApi'
import { DEFAULT_CALL_SETTINGS } from './records/callSettings'
import { repNameById, repNamesOf } from './records/leadDisplay'
import type { LeadListQuery } from './records/leadFilters'

/** Everything that a change to a lead makes out of date. */
export const leadData = { queryKey: ['crm-leads'] } as const

/** The list with the figures and panels above it. */
export const leadPages = { queryKey: [...leadData.queryKey, 'page'] } as const

export const leadPageQuery = (controls: LeadListQuery) =>
  queryOptions({
    queryKey: [...leadPages.queryKey, controls],
    async queryFn() {
      const [summary, productivity, supervision, list] = await Promise.all([
        crmApi.loadLeadSummary(),
        crmApi.loadRepProductivity(),
        crmApi.loadSupervisorQueue(),
        crmApi.listLeads(controls),
      ])
      return { summary, productivity, supervision, leads: list.leads ?? [], total: list.total ?? 0 }
    },
  })

export const leadQuery = (id: number) =>
  queryOptions({
    queryKey: [...leadData.queryKey, 'lead', id],
    async queryFn() {
      const [{ lead, assignments, lock }, activity] = await Promise.all([
        crmApi.loadLead(id),
        crmApi.loadLeadActivity(id),
      ])
      if (!lead) throw new UserError('Failed to load lead details.')
      return { lead, assignments: assignments ?? [], lock: lock ?? null, activity }
    },
  })

export const aiSdrQuery = (id: number) =>
  queryOptions({
    queryKey: [...leadData.queryKey, 'ai-sdr', id],
    async queryFn() {
      const [state, calls] = await Promise.all([crmApi.fetchAiSdrContext(id), crmApi.fetchAiSdrCalls(id)])
      return { ...state, calls }
    },
  })

/** Asked once for the page and all its panels. */
export const crmSettingsQuery = queryOptions({
  queryKey: ['crm-settings'],
  async queryFn() {
    const [reps, batches, { settings, twilio_status }] = await Promise.all([
      loadSalesReps(),
      crmApi.listImportBatches(),
      crmApi.loadCallSettings(),
    ])
    return { reps, batches, settings: settings ?? DEFAULT_CALL_SETTINGS, twilio_status: twilio_status ?? {} }
  },
  staleTime: Number.POSITIVE_INFINITY,
})

/** Who was added since can take leads too. The settings stay as their form has loaded them. */
export async function reloadReps(queryClient: QueryClient) {
  const reps = await loadSalesReps().catch(() => null)
  if (reps) queryClient.setQueryData(crmSettingsQuery.queryKey, (known) => known && { ...known, reps })
}

/** The reps, with their names by id and as the options of a select. */
export function useCrmReps() {
  const loaded = useQuery(crmSettingsQuery).data?.reps
  return useMemo(() => {
    const reps = loaded ?? []
    const names = repNamesOf(reps)
    return { reps, names, options: reps.map(({ id }) => ({ value: String(id), label: repNameById(id, names) })) }
  }, [loaded])
}
