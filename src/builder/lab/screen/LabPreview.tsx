/*
 * Renders the lab's page at the width of a chosen device, inline and on request also in a
 * full-screen dialog. Both views draw the same frame from the same lab state, so device, zoom,
 * overlays and theme changes show up in both. Values set on the page win over the record, whose
 * layout and density only fill the gaps.
 */
import Desktop from '@mui/icons-material/DesktopWindowsOutlined'
import Fullscreen from '@mui/icons-material/Fullscreen'
import Phone from '@mui/icons-material/PhoneIphone'
import Reset from '@mui/icons-material/RestartAlt'
import Tablet from '@mui/icons-material/TabletMac'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Paper from '@mui/material/Paper'
import { useQuery } from '@tanstack/react-query'
import { type Ref, useState } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import { PreviewScope } from '@/public_site/shared/PreviewScope'
import { labPageMeta, labPageSections } from '@/public_site/shared/sitePages'
import { settingsSlug, websiteSettingsQuery } from '@/website/shared/websiteSettingsQuery'
import { labDensity, labViewportWidth } from '../labSettings'
import { LayoutLabToolbar } from '../tuning/LayoutLabToolbar'
import { LayoutOverlays } from '../tuning/LayoutOverlays'
import { FIRST_RECORD } from './labRecord'
import { LocalPresetButtons } from './QuickActions'
import type { Lab } from './useLab'

/**
 * The options are bare icons, so `titleAccess` gives each of them a name for screen readers.
 */
const DEVICES = optionsOf({
  mobile: <Phone fontSize="small" titleAccess="Mobile" />,
  tablet: <Tablet fontSize="small" titleAccess="Tablet" />,
  desktop: <Desktop fontSize="small" titleAccess="Desktop" />,
})

/**
 * The stage scrolls by itself when the frame outgrows it, for instance when zoomed in.
 */
const stageSx = {
  p: { xs: 0.5, sm: 2 },
  border: '1px dashed',
  borderColor: 'divider',
  borderRadius: 1,
  bgcolor: 'action.hover',
  overflow: 'auto',
}

interface Props {
  lab: Lab
  companyId: number | null
  /**
   * Only the inline frame gets this. The full-screen frame is mounted at the same time, and
   * sharing the ref would move it there and clear it when the dialog closes.
   */
  frameRef?: Ref<HTMLDivElement>
}

export function LabPreview({ lab, companyId, frameRef }: Props) {
  const [isFullScreen, setIsFullScreen] = useState(false)
  // One element used in both the card's header and the dialog, so the two pickers cannot drift
  // apart.
  const devices = (
    <SegmentedControl
      label="Device"
      options={DEVICES}
      value={lab.record.device}
      onChange={(device) => lab.tune({ device })}
    />
  )
  return (
    <SectionCard
      title="Preview"
      description="Rendered via RenderSections. Use the device toggle to simulate widths."
      actions={
        <>
          {devices}
          <Button variant="outlined" startIcon={<Fullscreen />} onClick={() => setIsFullScreen(true)}>
            Full-screen Preview
          </Button>
        </>
      }
    >
      <Box sx={stageSx}>
        <Frame lab={lab} companyId={companyId} frameRef={frameRef} />
      </Box>
      {isFullScreen && (
        <DetailDialog fullScreen title="Full-screen Preview" onClose={() => setIsFullScreen(false)}>
          <Row>
            {devices}
            <Divider orientation="vertical" flexItem />
            <LocalPresetButtons lab={lab} />
            <Button startIcon={<Reset />} onClick={() => lab.setRecord(FIRST_RECORD)}>
              Reset
            </Button>
          </Row>
          <Frame lab={lab} companyId={companyId} />
        </DetailDialog>
      )}
    </SectionCard>
  )
}

/**
 * The device sets the width, such as 768px for a tablet, but never more than the room available,
 * so a desktop frame can end up narrower than 1200px. Zoom is a separate scale from the top centre
 * and leaves the layout width alone. The frame has its own stacking context, which keeps the
 * z-indexes of sections and overlays inside it.
 */
function Frame({ lab, companyId, frameRef }: Props) {
  const { shownPage, record } = lab
  // Sections that list services or reviews ask for them by the site's slug.
  const { data: slug = '' } = useQuery({
    ...websiteSettingsQuery(companyId ?? 0),
    enabled: Boolean(companyId),
    select: settingsSlug,
  })
  // The layout is taken from the page, then from its meta, then from the record.
  const meta = labPageMeta(shownPage)
  // Fills in spacing and gutter where the page's meta has none: comfortable gives 8 and 24px. A
  // stored 0 is kept, because `??` passes over only null and undefined.
  const density = labDensity(record.density)
  return (
    <Paper
      ref={frameRef}
      elevation={3}
      style={{ width: labViewportWidth(record.device), scale: String(lab.zoom) }}
      sx={{
        position: 'relative',
        flex: 'none',
        maxWidth: '100%',
        minHeight: 220,
        mx: 'auto',
        overflow: 'hidden',
        transformOrigin: 'top center',
        isolation: 'isolate',
      }}
    >
      <LayoutLabToolbar
        overlays={lab.overlays}
        onOverlaysChange={lab.setOverlays}
        zoom={lab.zoom}
        onZoomChange={lab.setZoom}
        device={record.device}
        onDeviceChange={(device) => lab.tune({ device })}
        onOpenPanel={lab.openPanel}
      />
      <PreviewScope slug={slug} overrides={lab.themeChanges}>
        <PageRenderer
          sections={labPageSections(shownPage)}
          layout={shownPage.layout || (meta.layout as string) || record.layout}
          sectionSpacing={meta.sectionSpacing ?? density.sectionSpacing}
          defaultGutterX={meta.defaultGutterX ?? density.gutterX}
        />
      </PreviewScope>
      <LayoutOverlays overlays={lab.overlays} />
    </Paper>
  )
}
