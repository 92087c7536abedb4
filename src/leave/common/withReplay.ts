import { isOutcomeUnknown } from '@/core/http/errorMessage'

/**
 * For a posting that the back end knows again by its key or its scope: where no answer came, the same request tells what
 * became of the first, and posts nothing twice.
 */
export async function withReplay<Answer>(post: () => Promise<Answer>): Promise<Answer> {
  try {
    return await post()
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error
    return post()
  }
}
