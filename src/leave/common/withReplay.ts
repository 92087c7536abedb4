import { isOutcomeUnknown } from '@/core/http/errorMessage'

export interface Replayable {
  /** Nothing was written: it had been posted before. */
  idempotent_replay?: boolean
}

/**
 * For a posting that the back end knows again by its key or its scope: where no answer came, the same request tells what
 * became of the first, and posts nothing twice. What it finds posted is our own.
 */
export async function withReplay<Answer extends Replayable>(post: () => Promise<Answer>): Promise<Answer> {
  try {
    return await post()
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error
    return { ...(await post()), idempotent_replay: false }
  }
}
