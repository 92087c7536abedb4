import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { getCompanyId } from '../http/companyId'
import { isOutcomeUnknown } from '../http/errorMessage'
import { type ActionOptions, type Progress, useAction } from '../http/useAction'
import { localStore } from '../storage'

const RECHECK_MS = 4000
/** By then nobody is about to repeat the request by mistake. */
const NOTE_LIFETIME_MS = 24 * 60 * 60 * 1000

export interface MoneyOptions<Result, Input, Latest> extends ActionOptions<Result, Input, Latest> {
  /** What must not happen twice, such as "charge:12". It stays the same for as long as the screen is mounted. */
  subject: string
  mutationFn: (input: Input, latest: Latest) => Promise<Result>
  /** Where the outcome shows. It is read again and again while that is unknown: the back end may still be at work. */
  evidence?: { queryKey: QueryKey }
}

export interface MoneyProgress extends Progress {
  /** This request, or an earlier one about the same thing, got no answer. */
  isUnknown: boolean
  /** Somebody has looked what became of it, so that another may be sent. */
  markChecked: () => void
}

const noteKey = (subject: string) => `unanswered_request:${getCompanyId()}:${subject}`

const isNoted = (subject: string) => Date.now() - Number(localStore.get(noteKey(subject))) < NOTE_LIFETIME_MS

/** Leaves a note in the browser before the request, which goes when it is known to have failed, or with its success. */
async function sendNoted<Result>(subject: string, send: () => Promise<Result>): Promise<Result> {
  const key = noteKey(subject)
  localStore.set(key, String(Date.now()))
  try {
    return await send()
  } catch (error) {
    if (!isOutcomeUnknown(error)) localStore.remove(key)
    throw error
  }
}

/**
 * A request that moves money or asks for it. The back end cannot tell a repeat from a new one, so one without an answer
 * blocks the next until somebody has checked: also after the dialog was closed, after a reload, and in another tab.
 */
export function useMoneyAction<Result, Input = void, Latest = undefined>({
  subject,
  evidence,
  ...options
}: MoneyOptions<Result, Input, Latest>) {
  const queryClient = useQueryClient()
  const [foundNote, setFoundNote] = useState(() => isNoted(subject))
  /** The note is then this screen's own. A ref, since a second press can come before the first is drawn as pending. */
  const isSending = useRef(false)
  const action = useAction({
    ...options,
    async mutationFn(input: Input, latest: Latest) {
      isSending.current = true
      try {
        return await sendNoted(subject, () => options.mutationFn(input, latest))
      } finally {
        isSending.current = false
      }
    },
    // Also where the answer was lost, and the look afterwards found it done.
    onSuccess(...answer) {
      localStore.remove(noteKey(subject))
      return options.onSuccess?.(...answer)
    },
  })
  const isUnknown = foundNote || isOutcomeUnknown(action.error)

  const watched = isUnknown && evidence ? JSON.stringify(evidence.queryKey) : ''
  useEffect(() => {
    if (!watched) return
    const recheck = () =>
      void queryClient.invalidateQueries({ queryKey: JSON.parse(watched) }, { cancelRefetch: false })
    recheck()
    const timer = setInterval(recheck, RECHECK_MS)
    return () => clearInterval(timer)
  }, [watched, queryClient])

  const run: typeof action.run = (input, callbacks) => {
    if (isSending.current || !isNoted(subject)) return action.run(input, callbacks)
    action.reset()
    setFoundNote(true)
    return false
  }

  function markChecked() {
    localStore.remove(noteKey(subject))
    setFoundNote(false)
    action.reset()
  }

  return { ...action, run, isUnknown, markChecked }
}

export type MoneyAction<Result = unknown, Input = void> = ReturnType<typeof useMoneyAction<Result, Input>>
