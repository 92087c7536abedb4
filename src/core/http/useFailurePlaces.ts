import { useState } from 'react'
import { notify } from '../ui/notify'
import { isOutcomeUnknown } from './errorMessage'

type Words = (error: unknown) => string

/**
 * Where the page shows the failures of one action. The place may be gone when the failure comes, or with the row that was
 * read again because of it: then a notice says it, in the place's own words.
 */
class Places {
  #shown = new Set<symbol>()
  #words: Words | undefined

  /** Without words it is a place that says something else for a while. */
  readonly add = (words = this.#words) => {
    const place = Symbol()
    this.#words = words
    this.#shown.add(place)
    return () => void this.#shown.delete(place)
  }

  sayIfGone(error: unknown) {
    if (!this.#words || this.#shown.size > 0) return
    notify(this.#words(error), { variant: isOutcomeUnknown(error) ? 'warning' : 'error' })
  }
}

export type FailurePlaces = Places

export const useFailurePlaces = (): FailurePlaces => useState(() => new Places())[0]
