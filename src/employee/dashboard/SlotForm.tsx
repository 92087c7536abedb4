import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'

interface Props {
  label: string
  failureText: string
  /** Gives the words of its success. */
  save: () => Promise<string | undefined>
  children: ReactNode
}

/** A form that makes slots, and says above its fields how the last attempt ended. */
export function SlotForm({ label, failureText, save, children }: Props) {
  const action = useAction({ mutationFn: save })
  return (
    <Stack
      component="form"
      noValidate
      spacing={2}
      onSubmit={(event) => {
        event.preventDefault()
        action.run()
      }}
    >
      {action.data && <Alert severity="success">{action.data}</Alert>}
      <FailureAlert error={action.error} fallback={failureText} />
      <AutoGrid>{children}</AutoGrid>
      <Row>
        <Button type="submit" variant="contained" disabled={action.isPending}>
          {action.isPending ? 'Saving...' : label}
        </Button>
      </Row>
    </Stack>
  )
}
