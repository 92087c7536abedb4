/*
 * Holds a profile form and saves it by joining three versions: the one last stored, the typed one
 * and the one just read. What was sent then becomes the new stored version.
 */
import { useState } from 'react'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { merged } from '@/core/merge/merged'

interface Options<Profile> extends Pick<ActionOptions<Profile, Profile>, 'successText'> {
  initial: Profile
  readLatest: () => Promise<Profile>
  save: (profile: Profile) => Promise<void>
}

/** The typed profile and its save, which leaves alone what another page has changed meanwhile. */
export function useProfileForm<Profile extends object>({ initial, readLatest, save, successText }: Options<Profile>) {
  // The base that edits are measured against. It moves on only after a successful save, so a
  // failed one keeps the edits.
  const [stored, setStored] = useState(initial)
  const [form, setForm] = useState(initial)
  const saving = useAction({
    read: readLatest,
    async mutationFn(typed: Profile, latest) {
      const profile = await joinEdits(stored, typed, latest)
      await save(profile)
      return profile
    },
    findDone: (typed, latest) => holdsEdits(stored, typed, latest) && latest,
    onSuccess(saved, typed) {
      setStored(saved)
      // Works on the current form, not the sent one, because the user may have typed on during the
      // save.
      setForm((current) => merged(typed, current, saved))
    },
    successText,
  })
  return { form, setForm, saving }
}
