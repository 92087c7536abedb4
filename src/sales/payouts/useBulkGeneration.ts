/*
 * Generates a month's batches and keeps what the results dialog needs to follow the run. The
 * question about an unfinished month comes first; the action then checks the period, shows the
 * dialog and takes the active reps in turn. Hiding the dialog does not touch the run or its
 * result.
 */
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isActiveRep, type SalesRep } from '../reps/salesRep'
import { mayGenerate, type Period, periodProblem } from './batchRequest'
import { type BulkProgress, generateInTurn } from './bulkGeneration'
import { payoutsApi, reloadsPayouts } from './payoutsApi'

type BulkRequest = Period & { reps: readonly SalesRep[]; currency: string }

/** A month's batches for all active reps. */
export function useBulkGeneration() {
  const [progress, setProgress] = useState<BulkProgress | null>(null)
  const [isShown, setIsShown] = useState(false)
  const action = useAction({
    async mutationFn({ reps, ...request }: BulkRequest) {
      // Thrown before the dialog is shown, so a bad period ends as the action's error with nothing
      // sent.
      const problem = periodProblem(request)
      if (problem) throw new UserError(problem)
      setProgress(null)
      setIsShown(true)
      const generate = ({ id }: SalesRep) => payoutsApi.generate({ ...request, repId: id })
      return generateInTurn(reps.filter(isActiveRep), generate, setProgress)
    },
    ...reloadsPayouts,
  })
  const run = async (request: BulkRequest) => (await mayGenerate(request)) && action.run(request)
  return { ...action, run, progress, isShown, hide: () => setIsShown(false) }
}
