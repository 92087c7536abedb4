/*
 * Wraps the generation of one batch in an action, with a question before it and a change of page
 * after it. Once the question about an unfinished month is settled, the action checks the request,
 * sends it and puts a failure into words.
 */
import { useNavigate } from 'react-router'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { type BatchRequest, batchRequestProblem, mayGenerate } from './batchRequest'
import { batchPath } from './payoutBatch'
import { payoutsApi, reloadsPayouts } from './payoutsApi'

export const GENERATE_FAILED = 'Failed to generate payout batch.'

/** Generates one batch and opens it. `refusals` are the page's own words for the back end's codes. */
export function useGenerateBatch(refusals: Record<string, string>) {
  const navigate = useNavigate()
  const generation = useAction({
    async mutationFn(request: BatchRequest) {
      const problem = batchRequestProblem(request)
      if (problem) throw new UserError(problem)
      // A code without words of its own, or no code, gives the general text; the first error stays
      // attached as the cause.
      return payoutsApi.generate(request).catch((cause) => {
        throw new UserError(refusals[errorBody(cause).error ?? ''] ?? GENERATE_FAILED, { cause })
      })
    },
    ...reloadsPayouts,
  })
  return {
    ...generation,
    // Has to follow the spread, as it replaces the action's own `run`.
    async run(request: BatchRequest) {
      if (await mayGenerate(request))
        generation.run(request, { onSuccess: (batch) => batch?.id && navigate(batchPath(batch.id)) })
    },
  }
}
