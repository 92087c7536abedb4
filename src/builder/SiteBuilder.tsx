/*
 * Settles which company the builder works on, makes one builder object for it, and shows the
 * screen that fits the builder's current phase. SiteBuilder resolves the company id,
 * CompanyBuilder creates the builder and hands it down through context, and BuilderScreen beneath
 * that context switches on the phase. Start-up, autosave and the leave guard are hooked in once,
 * in BuilderScreen, whatever the phase.
 */
import Alert from '@mui/material/Alert'
import { type Ref, Suspense, useEffect, useState } from 'react'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Muted } from '@/core/ui/Muted'
import { useSupportSession } from '@/website/shared/supportSession'
import { useCompanyIdSearch } from '@/website/shared/useCompanyId'
import { hostedStartUp } from './operations/startUps'
import { createBuilder, type StartUp } from './state/createBuilder'
import { useOperationTexts } from './state/operationTexts'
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
  <Muted role="status" variant="body1" sx={{ p: 3 }}>
    {useTexts(builderTexts).loading}
  </Muted>
)

/** The screen on which a manager composes the business's public site. */
export function SiteBuilder({ companyId: givenId, ...props }: Props) {
  const texts = useTexts(builderTexts)
  const { companyId: foundId, isSearching } = useCompanyIdSearch({ initial: givenId })
  // A given id of null, undefined or 0 falls through to the one the search finds.
  const companyId = givenId || foundId
  // Keyed, so that nothing held for one company stands under another.
  if (companyId) return <CompanyBuilder {...props} key={companyId} companyId={companyId} />
  return isSearching ? <Loading /> : <Alert severity="error">{texts.noCompany}</Alert>
}

function CompanyBuilder({ companyId, startUp = hostedStartUp, ...screen }: Props & { companyId: number }) {
  const isSupport = Boolean(useSupportSession())
  const texts = useOperationTexts()
  // The initializer's result is kept as long as this component stays mounted, so a later change of
  // startUp or isSupport does not reach the builder. Another company gets its own through the key
  // set in SiteBuilder.
  const [builder] = useState(() => createBuilder(companyId, startUp, isSupport, texts))
  useEffect(() => {
    // The builder outlives the texts it was created with, so newer ones are written onto it after
    // the render.
    builder.texts = texts
  }, [builder, texts])
  return (
    <BuilderContext value={builder}>
      <BuilderScreen {...screen} />
    </BuilderContext>
  )
}

function BuilderScreen({ ref, isPage }: Pick<Props, 'ref' | 'isPage'>) {
  const phase = useBuilderState((state) => state.phase)
  const start = useStartUp()
  // These hooks stand before the switch because React needs the same hooks in the same order on
  // each render.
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
      return (
        <Suspense fallback={<Loading />}>
          <BuilderWorkspace isPage={isPage} />
        </Suspense>
      )
  }
}
