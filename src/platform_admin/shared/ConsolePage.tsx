import HelpOutlined from '@mui/icons-material/HelpOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import type { HelpEvent } from './ConsoleFrame'

interface Props {
  title: string
  subtitle?: ReactNode
  /** Adds a "Help" button that opens this frame's guide. */
  help?: HelpEvent
  actions?: ReactNode
  children?: ReactNode
}

export const openGuide = (event: HelpEvent) => void window.dispatchEvent(new Event(event))

/** A page of the admin console or the reps' portal: its heading over a column of cards. */
export function ConsolePage({ title, subtitle, help, actions, children }: Props) {
  const headerActions = (help || actions) && (
    <>
      {help && (
        <Button startIcon={<HelpOutlined />} onClick={() => openGuide(help)}>
          Help
        </Button>
      )}
      {actions}
    </>
  )
  return (
    <WorkspacePageHero title={title} subtitle={subtitle} headerActions={headerActions} disableContentCard>
      <Stack useFlexGap spacing={2}>
        {children}
      </Stack>
    </WorkspacePageHero>
  )
}
