import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { isAnythingUploading } from '@/builder_inspector/shared/sectionEditor'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { tenantSession } from '@/core/session/storedSession'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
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
  const texts = useTexts(builderTexts).status
  if (remedy === 'signIn') return <SignInButton session={tenantSession} />
  return (
    <Button color="inherit" size="small" onClick={() => reloadBuilder(builder)}>
      {texts.reload}
    </Button>
  )
}

/**
 * What stays on offer to be taken back, the latest first: under a second look lies the offer for the first one. Whoever
 * gives all pages a new look has to save before they can see it on another page.
 */
function useOffer(outcome: Outcome) {
  const loadCount = useBuilderState((state) => state.loadCount)
  const [made, setMade] = useState<{ offers: readonly Outcome[]; loadCount: number }>({ offers: [], loadCount })
  const offers = made.loadCount === loadCount ? made.offers : []
  if (outcome.staysOnOffer && !offers.includes(outcome)) setMade({ offers: [...offers, outcome], loadCount })
  return { offer: offers.at(-1), forgetOffer: () => setMade({ offers: offers.slice(0, -1), loadCount }) }
}

function OutcomeAlerts({ outcome, onTakeBack }: { outcome: Outcome; onTakeBack?: () => void }) {
  const { message, error, isInDoubt, remedy, takeBack } = outcome
  const texts = useTexts(builderTexts).status
  const busy = useIsBusy()
  function acceptOffer() {
    onTakeBack?.()
    takeBack?.()
  }
  const action = (remedy || takeBack) && (
    <>
      {remedy && <Remedy remedy={remedy} />}
      {takeBack && (
        <Button color="inherit" size="small" disabled={busy} onClick={acceptOffer}>
          {texts.takeBack}
        </Button>
      )}
    </>
  )
  return (
    <>
      {message && (
        <Alert severity="success" role="status" action={action}>
          {message}
        </Alert>
      )}
      {error && (
        <Alert severity={isInDoubt ? 'warning' : 'error'} action={action}>
          {error}
        </Alert>
      )}
    </>
  )
}

/** What the last operation has to tell. It keeps its place during the next one, so that the canvas does not jump. */
export function StatusCard() {
  const texts = useTexts(builderTexts).status
  const outcome = useBuilderState((state) => state.outcome)
  const { offer, forgetOffer } = useOffer(outcome)
  const busy = useIsBusy()
  if (!outcome.message && !outcome.error && !busy && !offer) return null
  return (
    <Card variant="outlined" sx={[card, Boolean(outcome.error) && pinned]}>
      <Heading variant="subtitle2">{texts.title}</Heading>
      <Stack spacing={1} sx={{ flex: 1, minWidth: 0 }}>
        {busy && <LinearProgress aria-label={texts.working} />}
        {busy && isAnythingUploading() && <Muted role="status">{texts.uploading}</Muted>}
        {offer && <OutcomeAlerts outcome={offer} onTakeBack={forgetOffer} />}
        {outcome !== offer && <OutcomeAlerts outcome={outcome} />}
      </Stack>
    </Card>
  )
}
