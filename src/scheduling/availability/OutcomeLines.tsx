import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Outcome } from './dayChanges'

// The actions stand a screen further down, so their outcome stays in sight under the page's bar and a phone's menu button.
const linesSx = {
  position: 'sticky',
  top: { xs: 124, md: 72 },
  zIndex: 10,
  borderRadius: 1,
  bgcolor: 'background.paper',
  '&:empty': { display: 'none' },
}

interface Props {
  outcome: Outcome
  onChange: (outcome: Outcome) => void
  /** The failures of loads. */
  children: ReactNode
}

/** The page's error and success lines. */
export const OutcomeLines = ({ outcome: { error, cause, success }, onChange, children }: Props) => (
  <Stack spacing={1} sx={linesSx}>
    {children}
    <FailureAlert error={cause ?? error} fallback={error ?? ''} words="fixed" onClose={() => onChange({ success })} />
    {success && (
      <Alert severity="success" onClose={() => onChange({ error, cause })}>
        {success}
      </Alert>
    )}
  </Stack>
)
