import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { tenantSession } from '@/core/session/storedSession'
import { Heading } from '@/core/ui/layout/Heading'
import { SignInButton } from '@/core/ui/SignInButton'
import { reloadBuilder } from '../operations/loading'
import type { Outcome } from '../state/builderState'
import { useBuilder, useBuilderState, useIsBusy } from '../state/useBuilder'

const card = { display: 'flex', alignItems: 'center', gap: 2, minHeight: 66, px: { xs: 2, sm: 2.5 }, py: 1 }
/** A failure stays in view, however far the manager has scrolled, and leaves the side panel's own buttons free. */
const pinned = {
  position: 'sticky',
  top: 'var(--builder-top)',
  zIndex: 'appBar',
  boxShadow: 4,
  ml: { lg: 'calc((100% + 32px) / 3)' },
}

function Remedy({ remedy }: Pick<Outcome, 'remedy'>) {
  const builder = useBuilder()
  if (remedy === 'signIn') return <SignInButton session={tenantSession} />
  return (
    <Button color="inherit" size="small" onClick={() => reloadBuilder(builder)}>
      Reload site
    </Button>
  )
}

/** What the last operation has to tell. It keeps its place during the next one, so that the canvas does not jump. */
export function StatusCard() {
  const { message, error, isInDoubt, remedy, takeBack } = useBuilderState((state) => state.outcome)
  const busy = useIsBusy()
  if (!message && !error && !busy) return null
  const takeBackButton = takeBack && (
    <Button color="inherit" size="small" onClick={takeBack}>
      Take it back
    </Button>
  )
  return (
    <Card variant="outlined" sx={[card, Boolean(error) && pinned]}>
      <Heading variant="subtitle2">Status</Heading>
      <Stack spacing={1} sx={{ flex: 1, minWidth: 0 }}>
        {busy && <LinearProgress aria-label="Working" />}
        {message && (
          <Alert severity="success" role="status" action={takeBackButton}>
            {message}
          </Alert>
        )}
        {error && (
          <Alert
            severity={isInDoubt ? 'warning' : 'error'}
            action={
              (remedy || takeBack) && (
                <>
                  {remedy && <Remedy remedy={remedy} />}
                  {takeBackButton}
                </>
              )
            }
          >
            {error}
          </Alert>
        )}
      </Stack>
    </Card>
  )
}
