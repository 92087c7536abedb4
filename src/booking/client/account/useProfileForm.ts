import { useState } from 'react'
import { overLatest, withEdits } from '@/core/http/overLatest'
import { type ActionOptions, useAction } from '@/core/http/useAction'

interface Options<Profile> extends Pick<ActionOptions<Profile, Profile>, 'successText'> {
  initial: Profile
  readLatest: () => Promise<Profile>
  save: (profile: Profile) => Promise<void>
}

/** The typed profile and its save, which leaves alone what another page has changed meanwhile. */
export function useProfileForm<Profile extends object>({ initial, readLatest, save, successText }: Options<Profile>) {
  const [stored, setStored] = useState(initial)
  const [form, setForm] = useState(initial)
  const saving = useAction({
    async mutationFn(typed: Profile) {
      const profile = await overLatest(stored, typed, readLatest)
      await save(profile)
      return profile
    },
    onSuccess(saved, typed) {
      setStored(saved)
      setForm((current) => withEdits(saved, typed, current))
    },
    successText,
  })
  return { form, setForm, saving }
}
