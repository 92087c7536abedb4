import type { ReactNode } from 'react'

/** A form that says itself what is missing, and not through the browser. */
export const AccountForm = ({ onSubmit, children }: { onSubmit: () => void; children: ReactNode }) => (
  <form
    noValidate
    onSubmit={(event) => {
      event.preventDefault()
      onSubmit()
    }}
  >
    {children}
  </form>
)
