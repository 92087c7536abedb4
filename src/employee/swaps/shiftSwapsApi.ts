import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { keptFresh } from '@/core/http/keptFresh'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { ShiftSwapRequest, SwappableShift } from './shiftSwap'

const SWAPS = '/shift-swap-requests'
const OPT_OUT = '/employee/swap-opt-out'

const swapPath = (id: number) => `${SWAPS}/${pathSegment(id)}`

export const allSwapQueries = { queryKey: ['shift-swaps'] }

/** `status` is a list with commas; without it, the whole history. */
const listSwaps = async (status?: string) =>
  listIn<ShiftSwapRequest>((await apiClient.get(SWAPS, { params: { status } })).data)

const swapsQuery = (status?: string) =>
  queryOptions({
    queryKey: [...allSwapQueries.queryKey, status],
    queryFn: () => listSwaps(status),
    ...keptFresh,
  })

/** Without the history, all but those that were withdrawn: who asked learns here what became of it. */
export const mySwapsQuery = (showHistory: boolean) =>
  swapsQuery(showHistory ? undefined : 'pending,peer_accepted,approved,executed,denied,rejected')

/** A colleague waits for the answer, so this list is asked for more often than the others. */
export const incomingSwapsQuery = (showHistory: boolean) => ({
  ...swapsQuery(showHistory ? undefined : 'pending,executed'),
  refetchInterval: 30_000,
})

export const swapsToDecideQuery = (showHistory: boolean) => swapsQuery(showHistory ? undefined : 'peer_accepted')

export const swappableShiftsQuery = (shift_id: number, scope: 'week' | 'month') =>
  queryOptions({
    queryKey: ['swappable-shifts', shift_id, scope],
    queryFn: async () =>
      listIn<SwappableShift>((await apiClient.get('/employee/swappable-shifts', { params: { shift_id, scope } })).data),
  })

export type NewSwap = Pick<ShiftSwapRequest, 'from_shift_id' | 'target_shift_id' | 'message'>

/** The swap's id. One that exists already counts as made. */
export async function createSwap(swap: NewSwap): Promise<number | undefined> {
  try {
    return (await apiClient.post<{ swap_id?: number } | null>(SWAPS, swap)).data?.swap_id
  } catch (error) {
    const existing = errorStatus(error) === 409 && Number(errorBody(error).swap_id)
    if (!existing) throw error
    return existing
  }
}

/** The id of the same swap, if it was asked for already. */
export async function findSwap({ from_shift_id, target_shift_id }: NewSwap) {
  const swaps = await listSwaps('pending')
  return swaps.find((one) => one.from_shift_id === from_shift_id && one.target_shift_id === target_shift_id)?.id
}

export const storedSwap = async (id: number) => (await listSwaps()).find((swap) => swap.id === id)

export const sendSwapEmail = (id: number) => apiClient.post(`${swapPath(id)}/send-email`, {})

export const cancelSwap = (id: number) => apiClient.delete(swapPath(id))

export const answerSwap = (id: number, accept: boolean) => apiClient.put(`${swapPath(id)}/peer-response`, { accept })

export const decideSwap = (id: number, approve: boolean) =>
  bodyOf(apiClient.put<{ status?: string } | null>(`${swapPath(id)}/manager-decision`, { approve }))

export const swapOptOutQuery = queryOptions({
  queryKey: ['swap-opt-out'],
  queryFn: async () => Boolean((await apiClient.get<{ opt_out?: boolean } | null>(OPT_OUT)).data?.opt_out),
})

export const saveSwapOptOut = (opt_out: boolean) => apiClient.put(OPT_OUT, { opt_out })
