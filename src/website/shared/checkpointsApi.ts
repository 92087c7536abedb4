import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { websiteBuilderApi } from './websiteBuilderApi'
import type { CheckpointRestoreAnswer, SiteCheckpoint } from './websiteRecords'

export interface CheckpointLabels {
  name: string
  note: string
}

const listCheckpoints = remembered(async (companyId: number) =>
  listIn<SiteCheckpoint>(await bodyOf(websiteBuilderApi.listCheckpoints(companyId)), 'checkpoints'),
)

export const checkpointsApi = {
  /** A label that was left blank is left out. */
  create(companyId: number, labels: CheckpointLabels) {
    const [name, note] = [labels.name, labels.note].map((label) => label.trim() || undefined)
    return createOrFind(
      () => websiteBuilderApi.createCheckpoint(companyId, { name, note }),
      () => listCheckpoints(companyId),
      (checkpoint) => !name || checkpoint.name === name,
      listCheckpoints.ids,
    )
  },
}

/** The latest checkpoints, the newest first. */
export const checkpointsQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'checkpoints'],
    queryFn: () => listCheckpoints(companyId),
  })

/** One checkpoint with its snapshot. */
export const checkpointQuery = (companyId: number, id: SiteCheckpoint['id']) =>
  queryOptions({
    queryKey: ['website', companyId, 'checkpoint', id],
    queryFn: async () => (await bodyOf(websiteBuilderApi.getCheckpoint(companyId, id)))?.checkpoint ?? null,
  })

/** Under the question before a restore: nothing else keeps what it replaces. */
export const RESTORE_ADVICE = 'If you may want the present version back, save a checkpoint of it first.'

/** How many pages a restore brought back, in words: "1 page", "4 pages". */
export function restoredPages(answer: CheckpointRestoreAnswer | null): string {
  const count = answer?.page_count ?? answer?.result?.restored_pages ?? 0
  return `${count} page${count === 1 ? '' : 's'}`
}
