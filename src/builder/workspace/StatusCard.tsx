import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { Heading } from '@/core/ui/layout/Heading'
import { reloadBuilder } from '../operations/loading'
import type { Outcome } from '../state/builderState'
import { useBuilder, useBuilderState, useIsBusy } from '../state/useBuilder'

const card = { display: 'flex', alignItems: 'center', gap: 2, minHeight: 66, px: { xs: 2, sm: 2.5 }, py: 1 }
/** A failure stays in view, however far the manager has scrolled. */
const pinned = { position: 'sticky', top: 'var(--builder-top)', zIndex: 'appBar', boxShadow: 4 }

function Remedy({ remedy }: Pick<Outcome, 'remedy'>) {
  const builder = useBuilder()
  const button = { color: 'inherit', size: 'small' } as const
  if (remedy === 'reload')
    return (
      <Button {...button} onClick={() => reloadBuilder(builder)}>
        Reload site
      </Button>
    )
  // In a new tab, so that the unsaved edits stay in this one.
  return (
    <Button {...button} href="/login" target="_blank" rel="noopener">
      Sign in in a new tab
    </Button>
  )
}

/** What the last operation has to tell. It keeps its place during the next one, so that the canvas does not jump. */
export function StatusCard() {
  const { message, error, remedy } = useBuilderState((state) => state.outcome)
  const busy = useIsBusy()
  if (!message && !error && !busy) return null
  return (
    <Card variant="outlined" sx={[card, Boolean(error) && pinned]}>
      <Heading variant="subtitle2">Status</Heading>
      <Stack spacing={1} sx={{ flex: 1, minWidth: 0 }}>
        {busy && <LinearProgress aria-label="Working" />}
        {message && (
          <Alert severity="success" role="status">
            {message}
          </Alert>
        )}
        {error && (
          <Alert severity="error" action={remedy && <Remedy remedy={remedy} />}>
            {error}
          </Alert>
        )}
      </Stack>
    </Card>
  )
}
