import type { KeyboardEvent } from 'react'

/** Keeps a control's keys from the builder's window-wide shortcuts; Escape closes the panel around it. */
export const stopEventPropagation = (event: KeyboardEvent) => event.key !== 'Escape' && event.stopPropagation()
