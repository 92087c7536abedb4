import { isBlankAnswer } from './isBlankAnswer'

/**
 * Makes a change once. When the answer is no, gets lost or says nothing, the booking itself tells whether it has changed:
 * `isMade` gives undefined when it cannot tell either.
 */
export async function changeBooking(request: Promise<unknown>, isMade: () => Promise<boolean | undefined>) {
  const check = () => isMade().catch(() => undefined)
  let answer: unknown
  try {
    answer = await request
  } catch (failure) {
    if (await check()) return
    throw failure
  }
  if (isBlankAnswer(answer) && (await check()) === false) throw new Error('The booking has not changed.')
}
