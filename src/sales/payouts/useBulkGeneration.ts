import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isActiveRep, type SalesRep } from '../reps/salesRep'
import { type Period, periodProblem } from './batchRequest'
import { type BulkProgress, generateInTurn } from './bulkGeneration'
import { payoutsApi, reloadsPayouts } from './payoutsApi'

/** A month's batches for all active reps. */
export function useBulkGeneration() {
  const [progress, setProgress] = useState<BulkProgress | null>(null)
  const [isShown, setIsShown] = useState(false)
  const action = useAction({
    async mutationFn({ reps, ...request }: Period & { reps: readonly SalesRep[]; currency: string }) {
      const problem = periodProblem(request)
      if (problem) throw new UserError(problem)
      setProgress(null)
      setIsShown(true)
      const generate = ({ id }: SalesRep) => payoutsApi.generate({ ...request, repId: id })
      return generateInTurn(reps.filter(isActiveRep), generate, setProgress)
    },
    ...reloadsPayouts,
  })
  return { ...action, progress, isShown, hide: () => setIsShown(false) }
}
