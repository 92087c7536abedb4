import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import type { Action } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SavedHours } from '@/scheduling/shared/SavedHours'

interface Props {
  label: string
  /** Its result is the words of its success. */
  action: Action<string | undefined>
  failureText: string
  /** What its fields hold. */
  form: object
  children: ReactNode
}

/** A form that makes slots. It says how the last attempt ended beside its button, where a phone's user is looking. */
export function SlotForm({ label, action, failureText, form, children }: Props) {
  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      aria-label={label}
      onSubmit={(event) => {
        event.preventDefault()
        if (!focusHalfTyped(event.currentTarget)) action.run()
      }}
    >
      {children}
      <SavedHours of={action} form={form} />
      <FailureAlert of={action} fallback={failureText} />
      <Button
        type="submit"
        variant="contained"
        loading={action.isPending}
        loadingPosition="start"
        sx={{ alignSelf: { sm: 'start' } }}
      >
        {action.isPending ? 'Saving...' : label}
      </Button>
    </Stack>
  )
}
