/*
 * Creates, lists and reads a site's checkpoints. The queries and `create` share one list reader,
 * so both see the same rows.
 */
import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { fill } from '@/core/i18n/useTexts'
import { websiteBuilderApi } from './websiteBuilderApi'
import type { CheckpointRestoreAnswer, SiteCheckpoint } from './websiteRecords'

export interface CheckpointLabels {
  name: string
  note: string
}

/**
 * Takes the rows from the `checkpoints` field of the answer.
 */
const listCheckpoints = remembered(async (companyId: number) =>
  listIn<SiteCheckpoint>(await bodyOf(websiteBuilderApi.listCheckpoints(companyId)), 'checkpoints'),
)

export const checkpointsApi = {
  /** A label that was left blank is left out. */
  create(companyId: number, labels: CheckpointLabels) {
    // A name of "  Before sale " is sent as "Before sale", and a note of only spaces becomes
    // undefined.
    const [name, note] = [labels.name, labels.note].map((label) => label.trim() || undefined)
    // The third argument tells which listed checkpoint may be the one just created: one with the
    // same trimmed name, or any at all when no name was given.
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
    // An answer without a checkpoint becomes null, because a query function may not resolve to
    // undefined.
    queryFn: async () => (await bodyOf(websiteBuilderApi.getCheckpoint(companyId, id)))?.checkpoint ?? null,
  })

/** How many pages a restore brought back, in words: "1 page", "4 pages". */
export function restoredPages(
  answer: CheckpointRestoreAnswer | null,
  { onePage, manyPages }: Record<'onePage' | 'manyPages', string> = checkpointTexts.english,
): string {
  // `??` keeps a `page_count` of 0 and moves on only when it is absent. A count of 1 takes
  // `onePage`; 0, also the result for a null answer, takes `manyPages`.
  const count = answer?.page_count ?? answer?.result?.restored_pages ?? 0
  return fill(count === 1 ? onePage : manyPages, { count })
}
