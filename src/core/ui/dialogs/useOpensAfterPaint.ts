import { useDeferredValue } from 'react'

/** Making a dialog takes long, so the press that asks for it is painted first. Closing does not wait. */
export const useOpensAfterPaint = (open: boolean) => useDeferredValue(open, false) && open
