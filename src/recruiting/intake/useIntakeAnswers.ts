import { useCallback, useState } from 'react'
import type { IntakeAnswers, IntakeRecord } from '../forms/formSubmission'
import { type IdentityName, identityAnswers, readIdentity, typedIdentity } from './intakeIdentity'
import { useUnsavedAnswers } from './useUnsavedAnswers'

/** What the back end holds, and over it what the candidate has typed since: no answer of the back end can erase that. */
export function useIntakeAnswers(submission: IntakeRecord['submission']) {
  const [stored, setStored] = useState(submission.responses)
  const [typed, setTyped] = useUnsavedAnswers(submission)
  const answers = { ...stored, ...typed }
  const identity = { ...readIdentity({ ...submission, responses: stored }), ...typedIdentity(typed) }

  // The same function at every keystroke, so that only the field that changed is drawn anew.
  const setAnswer = useCallback(
    (key: string, value: unknown) => setTyped((all) => ({ ...all, [key]: value })),
    [setTyped],
  )

  return {
    answers,
    /** Since the last save. */
    typed,
    identity,
    hasUnsaved: Object.keys(typed).length > 0,
    setAnswer,
    setIdentityField(name: IdentityName, value: string) {
      setTyped((all) => ({ ...all, ...identityAnswers({ [name]: value }) }))
    },
    /** Takes the answers that a request returned. What it `sent` counts as saved, unless it has been changed meanwhile. */
    takeStored(returned: IntakeAnswers | undefined, sent: IntakeAnswers) {
      setStored((before) => ({ ...before, ...sent, ...returned }))
      setTyped((all) => Object.fromEntries(Object.entries(all).filter(([key, value]) => value !== sent[key])))
    },
  }
}
