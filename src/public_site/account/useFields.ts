import { type ChangeEvent, useState } from 'react'

/** Texts of a form by name, with what an input needs to show and change one. */
export function useFields<T extends Record<string, string>>(initial: () => T) {
  const [values, setValues] = useState(initial)
  const set = (name: keyof T) => (value: string) => setValues((current) => ({ ...current, [name]: value }))
  const field = (name: keyof T) => ({
    value: values[name],
    onChange: (event: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => set(name)(event.target.value),
  })
  return { values, set, field }
}
