import { HostedScreen } from '@/core/ui/hosted'
import { TitleAboveContext } from '@/core/ui/layout/Heading'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import type { ManagerView } from '../shared/managerViews'

/** A view, in the page frame that its line of the table gives it. */
export function ManagerViewScreen({ view }: { view: ManagerView }) {
  const screen = <HostedScreen of={view} />
  if (!view.frame) return screen
  const { plain, isRepeated, ...frame } = view.frame
  return (
    <WorkspacePageHero {...frame} disableContentCard={plain}>
      {isRepeated ? <TitleAboveContext value>{screen}</TitleAboveContext> : screen}
    </WorkspacePageHero>
  )
}
