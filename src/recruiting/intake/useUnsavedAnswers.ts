import { useEffect, useState } from 'react'
import { isRecord } from '@/core/isRecord'
import { sessionStore } from '@/core/storage'
import { type IntakeAnswers, type IntakeRecord, isIntakeReadOnly } from '../forms/formSubmission'

/**
 * What the candidate has typed and not yet saved. The tab keeps it, since nothing warns before a tap on the site's menu,
 * or before a phone drops the page while its camera is open.
 */
export function useUnsavedAnswers(submission: IntakeRecord['submission']) {
  const key = submission.id ? `intake_unsaved_${submission.id}` : null
  const [answers, setAnswers] = useState<IntakeAnswers>(() => {
    const kept = key && !isIntakeReadOnly(submission) && sessionStore.getJson(key)
    return isRecord(kept) ? kept : {}
  })

  useEffect(() => {
    if (!key) return
    if (Object.keys(answers).length > 0) sessionStore.set(key, JSON.stringify(answers))
    else sessionStore.remove(key)
  }, [key, answers])

  return [answers, setAnswers] as const
}
