import { useMemo, useState } from 'react'
import { type Step, useSteps } from '../common/useSteps'
import type { Viewed } from './FormViewer'

/** The steps of a year-end page, and the dialog in which it shows what they fetch. */
export function useFormDesk() {
  const { take, isBusy } = useSteps()
  const [viewed, setViewed] = useState<Viewed | null>(null)
  const desk = useMemo(
    () => ({
      take,
      isBusy,
      view: setViewed,
      fetchAndView: (load: () => Promise<Viewed>, step: Omit<Step, 'send'>) =>
        take({ ...step, send: async () => setViewed(await load()) }),
    }),
    [take, isBusy],
  )
  return { desk, viewed }
}

export type FormDesk = ReturnType<typeof useFormDesk>['desk']
