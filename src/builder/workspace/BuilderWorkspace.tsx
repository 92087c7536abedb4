/*
 * Lays out the builder: heading, toolbar and status card, then the side panel beside the canvas,
 * with the floating parts and the dialog about unsaved edits around them. It hands no builder
 * down; the parts take it from the context, so it has to be drawn inside a `BuilderContext`
 * provider.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { memo } from 'react'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { Heading, UnderHeading } from '@/core/ui/layout/Heading'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { Muted } from '@/core/ui/Muted'
import { BuilderCanvas } from '../canvas/BuilderCanvas'
import { BuilderSidePanel } from '../side_panel/BuilderSidePanel'
import { BuilderToolbar } from './BuilderToolbar'
import { FloatingBars } from './FloatingBars'
import { FloatingEditor } from './FloatingEditor'
import { StatusCard } from './StatusCard'
import { UnsavedEditsDialog } from './UnsavedEditsDialog'
import { useShortcuts } from './useShortcuts'

/**
 * The custom property is inherited, so `sideColumn` can read it further down. Inside a dialog the
 * second rule wins, as its selector is more specific.
 */
const frame = {
  // Where things stick: below the application's header, which a dialog does not have.
  '--builder-top': '72px',
  '[role=dialog] &': { '--builder-top': '8px' },
  // Keeps the floating bars from covering the end of the canvas.
  pb: 10,
}

/**
 * The minimum of 0 lets a column become narrower than its content. With a plain `1fr` a wide
 * canvas could push the grid past the screen.
 */
const workArea = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 1fr) minmax(0, 2fr)' },
}

/**
 * The panel sticks and scrolls by itself only from `lg` on, where the columns stand side by side.
 * Below that it is stacked above the canvas and scrolls with the page.
 */
const sideColumn = {
  position: { lg: 'sticky' },
  top: 'var(--builder-top)',
  maxHeight: { lg: 'calc(100vh - 180px)' },
  overflowY: { lg: 'auto' },
}

/** The frame of the builder. It reads no state itself, so that an edit draws only what shows it. */
export const BuilderWorkspace = memo(function BuilderWorkspace({ isPage }: { isPage?: boolean }) {
  const texts = useTexts(builderTexts)
  useShortcuts()
  // The strip has a single tab, so its `onChange` has nothing to switch.
  return (
    <Box sx={frame}>
      <Heading isPageTitle={isPage} variant="h5">
        {texts.title}
      </Heading>
      <Muted sx={{ mb: 1.5 }}>{texts.subtitle}</Muted>
      <UnderHeading atLeast={isPage ? 2 : 3}>
        <TabStrip
          label={texts.title}
          tabs={[{ key: 'build', label: texts.build }]}
          value="build"
          onChange={() => undefined}
        >
          <Stack useFlexGap spacing={2}>
            <BuilderToolbar />
            <StatusCard />
            <Box sx={workArea}>
              <Box sx={sideColumn}>
                <BuilderSidePanel />
              </Box>
              <BuilderCanvas />
            </Box>
          </Stack>
        </TabStrip>
        <FloatingEditor />
      </UnderHeading>
      <FloatingBars />
      <UnsavedEditsDialog />
    </Box>
  )
})
