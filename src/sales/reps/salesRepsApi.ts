/*
 * Reads and writes sales reps through the platform admin API, for the list as well as for single
 * profiles. Reads are offered as query options, while writes are plain calls that leave the cached
 * queries as they are, so whoever writes has to invalidate them. Rep names come from the same
 * cached list.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { joinEdits } from '@/core/merge/joinEdits'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import type { SalesDeal, SalesRepSummary } from '../deals/salesDeal'
import { type EditableRep, editableRep, repOf, type SalesRep } from './salesRep'

export type NewRep = Omit<EditableRep, 'ai_sdr_paused'>

interface RepProfile {
  rep: SalesRep
  kpis?: Partial<SalesRepSummary>
  recent_deals?: SalesDeal[]
  recent_customers?: { id: number; name: string; slug: string }[]
}

const repPath = (id: number | string) => `/sales/reps/${pathSegment(id)}`

export const loadSalesReps = remembered(async () =>
  listIn<SalesRep>(await bodyOf(platformAdminApi.get('/sales/reps')), 'reps'),
)

/** For `invalidates` it stands for the profiles too. */
export const salesRepsQuery = queryOptions({
  queryKey: ['platform-admin', 'sales-reps'],
  queryFn: loadSalesReps,
})

/** Names the reps of records that hold only their ids. */
export function useRepNames() {
  // Until the list has loaded, `data` is undefined and goes to `repOf` like that.
  const { data } = useQuery(salesRepsQuery)
  return (id: number) => repOf(data, id)
}

const loadProfile = (id: number | string) => bodyOf(platformAdminApi.get<RepProfile>(`${repPath(id)}/profile`))

/**
 * The key begins with the list's key, and React Query matches keys by prefix, so invalidating the
 * list reaches this profile as well.
 */
export const repProfileQuery = (id: string) =>
  queryOptions({ queryKey: [...salesRepsQuery.queryKey, id], queryFn: () => loadProfile(id) })

export const salesRepsApi = {
  create: (rep: NewRep) => bodyOf(platformAdminApi.post<Partial<SalesRep> | null>('/sales/reps', rep)),
  // Hands `joinEdits` three versions: the rep as the form showed it, as edited, and as the back
  // end has it now. The latest one is requested directly, since a cached profile could be as old
  // as the form. The patch waits for the join, so nothing is written if that rejects.
  async save(shown: SalesRep, edited: EditableRep) {
    const readLatest = async () => editableRep((await loadProfile(shown.id)).rep)
    await platformAdminApi.patch(repPath(shown.id), await joinEdits(editableRep(shown), edited, readLatest()))
  },
  setActive: (id: number, is_active: boolean) => platformAdminApi.post(`${repPath(id)}/set-active`, { is_active }),
  /** Reps always choose their own password, so this is the invitation too. */
  sendPasswordLink: (id: number) => platformAdminApi.post(`${repPath(id)}/reset-password`),
}
