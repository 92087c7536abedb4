/*
 * Stacks the greeting card above a two-column grid of shortcut tiles. The user's HR access shapes
 * the list of shortcuts, and the fields of an entry become the props of its tile. The width is
 * checked before any of this is rendered, so a wide window mounts neither the card nor the tiles.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { Navigate, useLocation } from 'react-router'
import { Section } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { EmployeePage } from '../shared/EmployeePage'
import { useWorkspaceAccess } from '../shared/useWorkspaceAccess'
import { workspaceTabPath } from '../shared/workspaceTabs'
import { HomeGreetingCard } from './HomeGreetingCard'
import { QuickActionTile } from './QuickActionTile'
import { quickActionsFor } from './quickActions'

/** A phone's way into the workspace; a wider window has the tab bar, and goes straight to My Time. */
export function EmployeeHomePage() {
  const { pathname } = useLocation()
  const { allowHrAccess } = useWorkspaceAccess()
  // With replace, this page leaves no entry in the history; otherwise Back would land here and be
  // sent forward again.
  if (!useIsNarrow()) return <Navigate to={workspaceTabPath('my-time', pathname)} replace />

  return (
    <EmployeePage tab="home" hiddenTitle="Employee Home">
      <Stack useFlexGap spacing={2}>
        <HomeGreetingCard />
        <Section title="Quick actions">
          <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 1.5 }}>
            {quickActionsFor(allowHrAccess).map((action) => (
              <QuickActionTile key={action.label} {...action} />
            ))}
          </Box>
        </Section>
      </Stack>
    </EmployeePage>
  )
}
