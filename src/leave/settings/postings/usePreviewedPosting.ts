import type { QueryKey } from '@tanstack/react-query'
import { useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { hasChanges } from '@/core/ui/form/changedFields'
import { type Replayable, withReplay } from '../../common/withReplay'
import { changedByLeave } from '../../page/leaveChanges'
import { SETTINGS_NOTICE } from '../notices'
import type { LeavePolicies } from '../policies/policySets'
import type { PostingFilters } from './postingFilters'

export interface PostingSteps<Filters, Preview, Result> {
  initialFilters: Filters
  preview: (filters: Filters) => Promise<Preview>
  hasPostableRows: (preview: Preview) => boolean
  post: (filters: Filters, preview: Preview) => Promise<Result>
  announceResult: (result: Result) => void
  /** Shows the balances as they stand after the posting. */
  previewsAgain?: boolean
  alsoInvalidates?: readonly { queryKey: QueryKey }[]
  previewFailure: string
  postFailure: string
}

/** Without a date, the posting of every month would have the same key, and only the first would be written. */
const withDate = <Filters extends PostingFilters>(filters: Filters): Filters => ({
  ...filters,
  as_of_date: filters.as_of_date || todayIn(),
})

/** Preview, confirm, write. Only what stands on screen may be written: other filters or policies need a new preview. */
export function usePreviewedPosting<Filters extends PostingFilters, Preview, Result extends Replayable>(
  steps: PostingSteps<Filters, Preview, Result>,
  savedPolicies: LeavePolicies | undefined,
) {
  const [filters, setFilters] = useState(steps.initialFilters)
  const [isConfirming, setIsConfirming] = useState(false)
  const basis = { filters, savedPolicies }
  const previewing = useAction({
    async mutationFn(asked: typeof basis) {
      const dated = withDate(asked.filters)
      return { dated, preview: await steps.preview(dated) }
    },
    isRepeatable: true,
  })
  const posting = useAction({
    mutationFn: ({ dated, preview }: { dated: Filters; preview: Preview }) =>
      withReplay(() => steps.post(dated, preview)),
    isRepeatable: true,
    invalidates: [...changedByLeave, ...(steps.alsoInvalidates ?? [])],
    onSuccess: (result) => steps.announceResult(result),
    failureText: steps.postFailure,
    notice: SETTINGS_NOTICE,
  })

  const { data: seen, variables: madeWith } = previewing
  const preview = seen?.preview
  const isOutdated = Boolean(preview && madeWith && hasChanges(madeWith, basis))

  function afterPosting() {
    setIsConfirming(false)
    if (steps.previewsAgain) previewing.run(basis)
  }

  return {
    filters,
    /** The filters that the preview was made with: without a date of the manager's choice, as of that day. */
    dated: seen?.dated ?? filters,
    changeFilters: (changes: Partial<Filters>) => setFilters((before) => ({ ...before, ...changes })),
    preview,
    isPreviewing: previewing.isPending,
    previewError: previewing.error,
    postError: posting.error,
    failureTexts: { preview: steps.previewFailure, post: steps.postFailure },
    runPreview() {
      posting.reset()
      previewing.run(basis)
    },
    isOutdated,
    canPost: Boolean(preview && steps.hasPostableRows(preview)) && !isOutdated && !posting.isPending,
    isConfirming,
    askToPost: () => setIsConfirming(true),
    /** The props of the `FormDialog` that asks. */
    confirmation: {
      action: posting,
      failureText: steps.postFailure,
      onSubmit: () => seen && !isOutdated && posting.run(seen, { onSuccess: afterPosting }),
      onClose: () => setIsConfirming(false),
    },
    result: posting.data,
    reset() {
      setFilters(steps.initialFilters)
      previewing.reset()
      posting.reset()
    },
  }
}

export type PreviewedPosting<
  Filters extends PostingFilters,
  Preview,
  Result extends Replayable = Replayable,
> = ReturnType<typeof usePreviewedPosting<Filters, Preview, Result>>

export type Confirmation = PreviewedPosting<PostingFilters, unknown>['confirmation']
