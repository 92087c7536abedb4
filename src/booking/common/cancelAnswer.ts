/** The answer to a cancellation. */
export type CancelAnswer = { message?: unknown } | null

/** What the back end says of it, such as what becomes of the money; empty when it says nothing. */
export const cancelWords = (answer: CancelAnswer | undefined): string =>
  typeof answer?.message === 'string' ? answer.message : ''
