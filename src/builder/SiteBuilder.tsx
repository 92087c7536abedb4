import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { type Ref, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useSupportSession } from '@/website/shared/supportSession'
import { useCompanyIdSearch } from '@/website/shared/useCompanyId'
import { hostedStartUp } from './operations/startUps'
import { createBuilder, type StartUp } from './state/createBuilder'
import { BuilderContext, useBuilderState } from './state/useBuilder'
import { BuilderSignInPrompt } from './workspace/BuilderSignInPrompt'
import { BuilderWorkspace } from './workspace/BuilderWorkspace'
import { useAutosave } from './workspace/useAutosave'
import { type BuilderHandle, useLeaveGuard } from './workspace/useLeaveGuard'
import { useStartUp } from './workspace/useStartUp'

interface Props {
  /** Without it the builder finds the company itself. */
  companyId?: number | null
  ref?: Ref<BuilderHandle>
  startUp?: StartUp
  /** The builder is the whole page, and its title the page's. */
  isPage?: boolean
}

const Loading = () => (
  <Typography role="status" sx={{ p: 3, color: 'text.secondary' }}>
    Loading site editor…
  </Typography>
)

/** The screen on which a manager composes the business's public site. */
export function SiteBuilder({ companyId: givenId, ...props }: Props) {
  const { companyId: foundId, isSearching } = useCompanyIdSearch({ initial: givenId })
  const companyId = givenId || foundId
  // Keyed, so that nothing held for one company stands under another.
  if (companyId) return <CompanyBuilder {...props} key={companyId} companyId={companyId} />
  return isSearching ? <Loading /> : <Alert severity="error">Couldn’t detect your company id automatically.</Alert>
}

function CompanyBuilder({ companyId, startUp = hostedStartUp, ...screen }: Props & { companyId: number }) {
  const isSupport = Boolean(useSupportSession())
  const [builder] = useState(() => createBuilder(companyId, startUp, isSupport))
  return (
    <BuilderContext value={builder}>
      <BuilderScreen {...screen} />
    </BuilderContext>
  )
}

function BuilderScreen({ ref, isPage }: Pick<Props, 'ref' | 'isPage'>) {
  const phase = useBuilderState((state) => state.phase)
  const start = useStartUp()
  useAutosave()
  useLeaveGuard(ref)

  switch (phase.name) {
    case 'loading':
      return <Loading />
    case 'denied':
      return <BuilderSignInPrompt status={phase.status} />
    case 'failed':
      return <FailureAlert error fallback={phase.text} onRetry={start} />
    case 'ready':
      return <BuilderWorkspace isPage={isPage} />
  }
}
