import type { SyntheticEvent } from 'react'

/** Keeps a control's keys from the builder's window-wide shortcuts. */
export const stopEventPropagation = (event: SyntheticEvent) => event.stopPropagation()
