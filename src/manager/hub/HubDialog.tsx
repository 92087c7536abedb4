/*
 * Shows one hub panel in a dialog, windowed or in full page. `content` belongs to the parent: the
 * dialog asks for another through `onChange` and for its end through `onClose`, and keeps only the
 * full-page switch itself. The analytics panel takes two steps, first a card and then, as
 * `full-analytics`, the screen itself. Running mutations make the dialog busy, except those that
 * carry a file.
 */
import Fullscreen from '@mui/icons-material/Fullscreen'
import FullscreenExit from '@mui/icons-material/FullscreenExit'
import Button from '@mui/material/Button'
import { type Mutation, useIsMutating } from '@tanstack/react-query'
import { useState } from 'react'
import { Link } from 'react-router'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import { hubLineTexts } from '@/core/i18n/resources/en/manager.hub'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { HostedScreen } from '@/core/ui/hosted'
import { IconAction } from '@/core/ui/IconAction'
import { TitleAboveContext } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { analyticsPanel, type HubPanel, type HubScreens } from './hubPanelList'

/** The analytics panel is only a card, which leads to the full analytics. */
export type HubDialogContent = HubPanel | 'full-analytics'

interface Props {
  content: HubDialogContent
  screens: HubScreens
  isNarrow: boolean
  /**
   * Swaps what the open dialog shows without closing it; the analytics card uses it to reach the
   * full analytics.
   */
  onChange: (content: HubDialogContent) => void
  onClose: () => void
}

/** A file may take minutes, and a notice says how it went. */
const isShort = ({ state: { variables } }: Mutation) =>
  ![variables, ...Object.values(Object(variables))].some((part) => part instanceof File)

export function HubDialog({ content, screens, isNarrow, onChange, onClose }: Props) {
  const texts = useTexts(hubTexts)
  const { close } = useTexts(hubLineTexts)
  const { close: closeText } = useReadyTexts(kitTexts)
  const [isFullPage, setIsFullPage] = useState(false)
  // Counts running mutations across the whole query client, not just this panel's. The file test
  // looks at the variables and one level into them: `{ file }` holding a `File` does not count as
  // busy, but a `File` nested one object deeper does.
  const isBusy = useIsMutating({ predicate: isShort }) > 0
  const isAnalytics = content === 'full-analytics'
  // `full-analytics` is no entry of the panel list, so it borrows the icon, key and dialog
  // settings of the analytics panel.
  const panel = isAnalytics ? analyticsPanel : content
  // A narrow screen is filled without `isFullPage` being set. The footer's Close button depends on
  // `isFullPage` alone, so it stays on narrow screens unless the panel hides it.
  const fillsScreen = isNarrow || isFullPage

  // The dialog stays mounted when its content changes, so without the reset a full-page card would
  // lead to full-page analytics.
  function openAnalytics() {
    setIsFullPage(false)
    onChange('full-analytics')
  }

  // The card is chosen by identity with `analyticsPanel`, which works because the list holds that
  // same object. Any other content, `full-analytics` included, renders the screen stored under the
  // panel's key.
  return (
    <DetailDialog
      title={
        <Row component="span" sx={{ flexWrap: 'nowrap' }}>
          <panel.Icon sx={{ color: 'primary.text' }} />
          {isAnalytics ? texts.dialog.analyticsTitle : texts.panels[panel.key]}
        </Row>
      }
      headerActions={!isNarrow && <FullPageToggle isOn={isFullPage} onChange={setIsFullPage} />}
      actions={
        !isFullPage &&
        !panel.hideDefaultActions && (
          <Button variant="outlined" disabled={isBusy} onClick={onClose}>
            {closeText}
          </Button>
        )
      }
      isBusy={isBusy}
      closeLabel={close}
      maxWidth={panel.dialogMaxWidth ?? 'xl'}
      fullScreen={fillsScreen}
      scroll={panel.dialogScroll}
      sx={{ '& .MuiDialog-paper': { height: isAnalytics ? '100%' : undefined } }}
      onClose={onClose}
    >
      {content === analyticsPanel ? (
        <AnalyticsCard onLaunch={openAnalytics} />
      ) : (
        <TitleAboveContext value={!panel.hasOwnTitles}>
          <HostedScreen of={screens[panel.key]} />
        </TitleAboveContext>
      )}
    </DetailDialog>
  )
}

/**
 * Keeps no state: it reports the opposite of `isOn`, and the label and hint name what a click will
 * do.
 */
function FullPageToggle({ isOn, onChange }: { isOn: boolean; onChange: (isOn: boolean) => void }) {
  const texts = useTexts(hubLineTexts)
  return (
    <IconAction
      label={isOn ? texts.exitFullPage : texts.openFullPage}
      hint={isOn ? texts.windowed : texts.fullPage}
      onClick={() => onChange(!isOn)}
    >
      {isOn ? <FullscreenExit /> : <Fullscreen />}
    </IconAction>
  )
}

function AnalyticsCard({ onLaunch }: { onLaunch: () => void }) {
  const texts = useTexts(hubTexts).analyticsCard
  return (
    <SectionCard title={texts.title} description={texts.description}>
      <Row>
        <Button variant="contained" onClick={onLaunch}>
          {texts.launch}
        </Button>
        <Button variant="outlined" component={Link} to="/manager/analytics">
          {texts.openFullPage}
        </Button>
      </Row>
    </SectionCard>
  )
}
