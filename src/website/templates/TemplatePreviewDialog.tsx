/*
 * Previews one version of a template beside controls for version, page and device, and lets the
 * user import it. The choice and the device belong to the parent and change through callbacks; the
 * chosen page is the only state held here. The choice drives the detail query, whose pages fill
 * both the buttons and the frame. An import takes the same choice that is on show, and its failure
 * is told inside the dialog.
 */
import DesktopWindowsOutlined from '@mui/icons-material/DesktopWindowsOutlined'
import PhoneIphoneOutlined from '@mui/icons-material/PhoneIphoneOutlined'
import TabletMacOutlined from '@mui/icons-material/TabletMacOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Loaded } from '@/core/ui/Loaded'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { PagePreview } from '../pages/PagePreview'
import { pageTabLabel } from '../pages/sitePagesQuery'
import { ImportButton, ImportFailure, VersionSelect } from './ImportControls'
import { homeIndex, type TemplateChoice, templatePages, templateQuery } from './siteTemplates'
import { TemplatePreview } from './TemplatePreview'
import { DEVICE_WIDTHS, type Device, pageFrame, templatePageTheme } from './templateLook'
import type { TemplateImporter } from './useTemplateImport'

interface Props {
  /**
   * Both what is shown and what is imported. `templateQuery` is built from it, so a new version
   * here asks for another detail.
   */
  choice: TemplateChoice
  /** The versions of the list's entry, which stand in until the detail names its own. */
  versions: readonly string[] | undefined
  device: Device
  importer: TemplateImporter
  onChoose: (choice: TemplateChoice) => void
  onDeviceChange: (device: Device) => void
  onClose: () => void
}

/**
 * `as const` keeps the values as literals, so that they fit `Device` and can index the texts.
 * Their order is the order of the buttons.
 */
const DEVICES = [
  { value: 'mobile', Icon: PhoneIphoneOutlined },
  { value: 'tablet', Icon: TabletMacOutlined },
  { value: 'desktop', Icon: DesktopWindowsOutlined },
] as const

/**
 * One column on small screens; from `md` on, 260px for the controls and the rest for the page.
 * `minmax(0, 1fr)` lets the preview column become narrower than its content, where a plain `1fr`
 * would let a wide page stretch the grid.
 */
const columns = {
  display: 'grid',
  gap: 2.5,
  alignItems: 'start',
  minHeight: '70vh',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '260px minmax(0, 1fr)' },
}
/**
 * The frame fills its column up to the device's width, which is added as an inline `maxWidth`. In
 * a column narrower than the device, the column's width wins.
 */
const frameSx = { width: '100%', mx: 'auto', border: 1, borderColor: 'divider', borderRadius: 1, overflow: 'clip' }

/** One version of a template, page by page, at the width of a phone, a tablet or a desktop. */
export function TemplatePreviewDialog({
  choice,
  versions,
  device,
  importer,
  onChoose,
  onDeviceChange,
  onClose,
}: Props) {
  const { templates, pages: names } = useTexts(websiteToolTexts)
  const texts = templates.detail
  const detail = useQuery(templateQuery(choice))
  // A slug and not a position, so that the same page stays chosen when another version lists its
  // pages in a different order.
  const [chosenSlug, setChosenSlug] = useState<string>()
  const pages = templatePages(detail.data)
  // A slug that this version lacks falls back to the home page: with 'about' chosen, a version
  // without it shows home. With no pages at all `page` is undefined, and the frame shows
  // `TemplatePreview` instead. The buttons below compare entries with `page` by identity, which
  // works because both come from the same array.
  const page = pages.find(({ slug }) => slug === chosenSlug) ?? pages[homeIndex(pages)]

  // `ImportButton` turns itself off during an import, so only the close button needs the check
  // here.
  const actions = (
    <>
      <Button variant="outlined" disabled={importer.isImporting} onClick={onClose}>
        {templates.close}
      </Button>
      <ImportButton importer={importer} onClick={() => importer.start(choice)}>
        {templates.useThis}
      </ImportButton>
    </>
  )

  // The controls stand outside `Loaded`, so the version and the device can still be changed while
  // a detail loads or after it has failed. The list's versions keep the select filled in the
  // meantime.
  return (
    <DetailDialog
      title={`${choice.key} (v${choice.version})`}
      maxWidth="xl"
      actions={actions}
      notice={<ImportFailure importer={importer} />}
      isBusy={importer.isImporting}
      onClose={onClose}
    >
      <Box sx={columns}>
        <Stack useFlexGap spacing={1.5} sx={{ position: { md: 'sticky' }, top: 0 }}>
          <VersionSelect
            versions={detail.data?.versions ?? versions}
            value={choice.version}
            onChange={(version) => onChoose({ ...choice, version })}
          />
          <Heading variant="subtitle2">{texts.pages}</Heading>
          <Row role="group" aria-label={texts.pages}>
            {pages.map((entry, index) => (
              <Button
                key={entry.slug}
                size="small"
                variant={entry === page ? 'contained' : 'outlined'}
                aria-pressed={entry === page}
                onClick={() => setChosenSlug(entry.slug)}
              >
                {pageTabLabel(entry, index, names)}
              </Button>
            ))}
          </Row>
          <Heading variant="subtitle2">{texts.device}</Heading>
          <SegmentedControl<Device>
            label={texts.device}
            value={device}
            onChange={onDeviceChange}
            options={DEVICES.map(({ value, Icon }) => ({ value, label: <Icon titleAccess={texts.devices[value]} /> }))}
          />
        </Stack>
        <div>
          <Loaded query={detail} what={texts.what} words="fixed" rows={8}>
            {(template) => (
              <Box sx={frameSx} style={{ maxWidth: DEVICE_WIDTHS[device] }}>
                {page ? (
                  <PagePreview
                    page={page}
                    overrides={templatePageTheme(template.theme_key, page, device)}
                    {...pageFrame(page)}
                  />
                ) : (
                  <TemplatePreview template={template} />
                )}
              </Box>
            )}
          </Loaded>
        </div>
      </Box>
    </DetailDialog>
  )
}
