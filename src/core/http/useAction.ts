import {
  type QueryClient,
  type QueryKey,
  type UseMutationOptions,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { isRecord } from '../isRecord'
import { ask, Declined, type Question, type StepQuestion } from '../ui/ask'
import { restoreLostFocus } from '../ui/lostFocus'
import { type Notice, notify } from '../ui/notify'
import type { ApiError } from './apiClient'
import { couldDouble, errorMessage, errorStatus, isOutcomeUnknown, lookFailure, markRepeatable } from './errorMessage'
import { type FailurePlaces, useFailurePlaces } from './useFailurePlaces'

function repeatQuestion(): Question {
  const { title, text, confirm } = readyTexts(kitTexts).repeat
  return { title, text, confirmLabel: confirm }
}

/** By then a gateway's back end has mostly finished, and a phone has left the lift. */
const SECOND_LOOK_MS = 4000
const LONGEST_LOOK_MS = 10_000

/** The record has gone, or is no longer as the screen shows it. */
const OUTDATED = [404, 409]

type Awaitable<Value> = Value | Promise<Value>
type Found<Result> = NoInfer<Result> | boolean | null | undefined

export interface ActionOptions<Result, Input, Latest = undefined>
  extends Omit<UseMutationOptions<Result, ApiError, Input>, 'mutationFn'> {
  /** Reads what the step is about as it is stored by now: once a press, and once more after a lost answer. */
  read?: ((input: Input, client: QueryClient) => Promise<Latest>) | undefined
  mutationFn?: (input: Input, latest: Latest) => Promise<Result>
  /** Queries to load anew after a success; a key matches every query that begins with it. */
  invalidates?: readonly { queryKey: QueryKey }[]
  /** Said in the notification queue after a success. */
  successText?: string | ((result: Result, input: Input) => string)
  /** Said in the notification queue after a failure, where the back end has no words of its own. */
  failureText?: string | ((error: ApiError, input: Input) => string)
  /** How both notifications are shown. */
  notice?: Omit<Notice, 'text' | 'variant'>
  /** A step that cannot be repeated: after a success, further calls are ignored until `reset`. */
  once?: boolean
  /** Sending it twice does no harm, although it is a POST: a check, a preview, a decision that stands already. */
  isRepeatable?: boolean
  /** What to ask first, if anything: the record may no longer be as it is shown, or the step may cost something. */
  questionBefore?: ((input: Input, latest: Latest) => Awaitable<StepQuestion | null | undefined>) | undefined
  /**
   * Whether it was done all the same, after a lost answer, which then counts as a success. Gives the result, or `true` where
   * nobody reads that.
   */
  findDone?: ((input: Input, latest: Latest) => Awaitable<Found<Result>>) | undefined
}

/** Rows are told apart by their id. What else is sent may have been corrected, or hold a time, since the first press. */
const subjectOf = (input: unknown) =>
  isRecord(input) ? [input, ...Object.values(input)].map((part) => isRecord(part) && part.id).find(Boolean) : input

/**
 * A mutation that is never sent twice unasked: the second half of a double click is ignored, and what may have been done
 * already is asked about. When nobody knows the outcome, or the record is no longer as the screen shows it, all that
 * the screen shows is read again.
 */
export function useAction<Result, Input = void, Latest = undefined>(options: ActionOptions<Result, Input, Latest>) {
  const {
    read = async () => undefined as Latest,
    mutationFn,
    invalidates = [],
    successText,
    failureText,
    notice,
    once,
    isRepeatable,
    questionBefore,
    findDone,
    ...mutationOptions
  } = options
  const queryClient = useQueryClient()
  const isTaken = useRef(false)
  const places = useFailurePlaces()

  const reload = () => Promise.all(invalidates.map(({ queryKey }) => queryClient.invalidateQueries({ queryKey })))

  async function lookFirst(input: Input) {
    try {
      const latest = await read(input, queryClient)
      await askFirst(input, latest)
      return latest
    } catch (error) {
      throw lookFailure(error)
    }
  }

  async function askFirst(input: Input, latest: Latest) {
    const question = await questionBefore?.(input, latest)
    if (!question) return
    const { changed, goBack } = readyTexts(kitTexts)
    const isWanted = await ask({ title: changed, text: '', cancelLabel: goBack, ...question })
    // A step that is taken reads anew by itself.
    if (isWanted) return
    void reload()
    throw new Declined()
  }

  const { mutate, mutateAsync, reset, ...state } = useMutation({
    ...mutationOptions,
    async mutationFn(input) {
      const latest = await lookFirst(input)
      try {
        return (await mutationFn?.(input, latest)) as Result
      } catch (error) {
        if (isRepeatable) markRepeatable(error)
        if (!findDone || !isOutcomeUnknown(error)) throw lookFailure(error)
        const look = read(input, queryClient).then((now) => findDone(input, now))
        // The line may be dead, and the user has waited for the answer already.
        const end = new Promise<false>((resolve) => setTimeout(resolve, LONGEST_LOOK_MS, false))
        const found = await Promise.race([look, end]).catch(() => false)
        if (!found) throw error
        return found as Result
      }
    },
    onSuccess(result, input, ...rest) {
      // Not awaited: a reload that fails is the list's failure, never the save's.
      void reload().then(() => setTimeout(restoreLostFocus))
      const text = typeof successText === 'function' ? successText(result, input) : successText
      if (text) notify(text, { ...notice, variant: 'success' })
      return options.onSuccess?.(result, input, ...rest)
    },
    onError(error, input, ...rest) {
      if (error instanceof Declined) return
      if (failureText) {
        const fallback = typeof failureText === 'function' ? failureText(error, input) : failureText
        notify(errorMessage(error, fallback), { ...notice, variant: isOutcomeUnknown(error) ? 'warning' : 'error' })
      }
      return options.onError?.(error, input, ...rest)
    },
    onSettled(result, error, ...rest) {
      isTaken.current = Boolean(once) && !error
      if (error instanceof Declined) return
      const isOutdated = isOutcomeUnknown(error) || OUTDATED.includes(errorStatus(error) ?? 0)
      const reload = isOutdated && queryClient.invalidateQueries()
      if (error && !failureText) void Promise.resolve(reload).then(() => setTimeout(() => places.sayIfGone(error)))
      return options.onSettled?.(result, error, ...rest)
    },
  })

  const { isPending, error } = state
  const isUnknown = isOutcomeUnknown(error)
  useEffect(() => {
    if (!isUnknown) return
    const timer = setTimeout(() => void queryClient.invalidateQueries(), SECOND_LOOK_MS)
    return () => clearTimeout(timer)
  }, [isUnknown, queryClient])
  const wasPending = useRef(false)
  useEffect(() => {
    if (wasPending.current && !isPending) restoreLostFocus()
    wasPending.current = isPending
  }, [isPending])

  const mustAsk = (input: Input) => couldDouble(error) && subjectOf(input) === subjectOf(state.variables)

  return {
    ...state,
    /** False when the call is ignored. `onSuccess` is called after this call alone, while the screen is still there. */
    run(input: Input, { onSuccess }: { onSuccess?: (result: Result) => void } = {}): boolean {
      if (isTaken.current) return false
      isTaken.current = true
      const send = () =>
        mutate(input, {
          onSuccess: (result) => onSuccess?.(result),
          onError: (error) => error instanceof Declined && reset(),
        })
      if (mustAsk(input))
        void ask(repeatQuestion()).then((isWanted) => {
          if (isWanted) send()
          else isTaken.current = false
        })
      else send()
      return true
    },
    /** Tells where and how a failure is shown. Gives a function that ends this. */
    shownBy: places.add,
    /** Forgets the last outcome, unless a request is under way. */
    reset() {
      if (state.isPending) return
      isTaken.current = false
      reset()
    },
  }
}

export type Action<Result = unknown, Input = void> = ReturnType<typeof useAction<Result, Input>>

/** What a control needs to know of an action or a query: whether to wait, and what to say. */
export interface Progress {
  isPending: boolean
  error: unknown
  shownBy?: FailurePlaces['add']
}
