/*
 * Offers the hub's panels as buttons that open dialogs. On a narrow screen they form one column;
 * on a wide one the first ten are scrollable tabs and the rest a grid below. Both kinds share
 * `opener`, which remembers the panel for the tab highlight and passes it to the parent, the owner
 * of the dialog.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { useState } from 'react'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import { useTexts } from '@/core/i18n/useTexts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type HubPanel, hubPanelList } from './hubPanelList'

/**
 * Splits the list by position: `services` to `slots` become tabs, `resources` to `analytics`
 * buttons. Moving an entry of `hubPanelList` across this border changes how it is shown.
 */
const TAB_COUNT = 10
const tabPanels = hubPanelList.slice(0, TAB_COUNT)

export function HubPanelChooser({ isNarrow, onOpen }: { isNarrow: boolean; onOpen: (panel: HubPanel) => void }) {
  const texts = useTexts(hubTexts)
  // Serves the highlight only. It stays after the dialog closes, and a panel opened by the address
  // does not set it.
  const [selected, setSelected] = useState<HubPanel>()

  const opener = (panel: HubPanel) => ({
    'aria-haspopup': 'dialog' as const,
    // A click handler on each tab, because the `onChange` of `Tabs` does not fire for the tab
    // already selected, and that one must be able to reopen its dialog.
    onClick() {
      setSelected(panel)
      onOpen(panel)
    },
  })
  const buttons = (panels: HubPanel[]) =>
    panels.map((panel) => (
      <Button
        key={panel.key}
        variant={isNarrow ? 'outlined' : 'text'}
        startIcon={<panel.Icon />}
        sx={{ justifyContent: 'flex-start', minHeight: 44, textAlign: 'start' }}
        {...opener(panel)}
      >
        {texts.panels[panel.key]}
      </Button>
    ))

  if (isNarrow)
    return (
      <SectionCard>
        <Stack spacing={1}>{buttons(hubPanelList)}</Stack>
        <Divider />
        <Muted>{texts.tabsHint}</Muted>
      </SectionCard>
    )

  // `false` tells MUI that no tab is selected. Choosing `payments`, which is in the grid,
  // therefore clears the highlight instead of passing a value that no tab has.
  return (
    <SectionCard>
      <Tabs
        aria-label={texts.heading}
        value={selected && tabPanels.includes(selected) ? selected.key : false}
        variant="scrollable"
        scrollButtons="auto"
      >
        {tabPanels.map((panel) => (
          <Tab
            key={panel.key}
            value={panel.key}
            label={texts.panels[panel.key]}
            icon={<panel.Icon />}
            sx={{ flex: '1 0 auto', px: 1 }}
            {...opener(panel)}
          />
        ))}
      </Tabs>
      <Divider />
      <AutoGrid min={240} keepEmpty sx={{ gap: 1 }}>
        {buttons(hubPanelList.slice(TAB_COUNT))}
      </AutoGrid>
    </SectionCard>
  )
}
