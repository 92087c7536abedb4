/*
 * Puts the layout lab's screen together: a tuning panel, cards for loading and quick actions, a
 * list of sections and the preview. A single lab state is created per company and handed to all of
 * them, so an edit in one shows in the others. Requests to the server are built on top of that
 * state.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useRef } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { labPageSections } from '@/public_site/shared/sitePages'
import { useCompanyId } from '@/website/shared/useCompanyId'
import { DockablePanel } from '../tuning/DockablePanel'
import { LayoutKnobsPanel } from '../tuning/LayoutKnobsPanel'
import { LabPreview } from './LabPreview'
import { LoadPageCard } from './LoadPageCard'
import { QuickActions } from './QuickActions'
import { type Lab, useLab } from './useLab'
import { useLabRequests } from './useLabRequests'

/**
 * There is just one tab, which is why the strip's change handler does nothing and its value is
 * fixed.
 */
const TABS = [{ key: 'playground', label: 'Playground' }]

/**
 * The company's id is the key of the playground, so switching companies remounts it. Without that,
 * a page loaded for one company would stay in the lab under another.
 */
export function LayoutLabPage() {
  const companyId = useCompanyId()
  return (
    <StandalonePage>
      <WorkspacePageHero
        title="Layout Tuning Lab"
        subtitle="Sandbox for width, spacing, and hero polish"
        disableContentCard
      >
        <TabStrip label="Layout Tuning Lab" tabs={TABS} value="playground" onChange={() => {}}>
          <Playground key={companyId} companyId={companyId} />
        </TabStrip>
      </WorkspacePageHero>
    </StandalonePage>
  )
}

function Playground({ companyId }: { companyId: number | null }) {
  // The lab comes first, since the requests work on it. The panel edits the shown page and hands
  // its result back as the new working page.
  const lab = useLab()
  const requests = useLabRequests(lab, companyId)
  // Filled by the inline preview frame and read by the tuning panel as its anchor, so both have to
  // receive the same ref.
  const frame = useRef<HTMLDivElement>(null)
  return (
    <Stack useFlexGap spacing={2}>
      <DockablePanel title="Layout tuning" forceOpenSignal={lab.openSignal} anchorRef={frame}>
        <LayoutKnobsPanel
          page={lab.shownPage}
          onChange={lab.setWorkingPage}
          selectedIndex={lab.selectedIndex}
          overlays={lab.overlays}
          onOverlaysChange={lab.setOverlays}
          themeOverrides={lab.themeChanges}
          onThemeOverridesChange={lab.setThemeChanges}
        />
      </DockablePanel>
      <LoadPageCard lab={lab} requests={requests} />
      <QuickActions lab={lab} requests={requests} />
      <SectionList lab={lab} />
      <LabPreview lab={lab} companyId={companyId} frameRef={frame} />
    </Stack>
  )
}

/**
 * Selects a section by its position, which is also its React key, as sections need not have an id.
 * Positions count from 0 but are labelled from 1: index 0 with type hero reads '#1 · hero'. While
 * the selected index is below 0, no button is pressed.
 */
function SectionList({ lab }: { lab: Lab }) {
  const sections = labPageSections(lab.shownPage)
  return (
    <SectionCard
      title="Sections on this page"
      description="Click a chip in the preview to select a section, or choose here."
    >
      <Row>
        {sections.map(({ type }, index) => (
          <Button
            key={index}
            size="small"
            variant={index === lab.selectedIndex ? 'contained' : 'outlined'}
            aria-pressed={index === lab.selectedIndex}
            onClick={() => lab.setSelectedIndex(index)}
          >
            #{index + 1} · {type}
          </Button>
        ))}
        {!sections.length && <Muted>No sections.</Muted>}
      </Row>
    </SectionCard>
  )
}
