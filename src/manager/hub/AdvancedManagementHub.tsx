/*
 * Shows the hub page: the payment account's status, a chooser of panels, and the dialog of the
 * panel that is open. One state value, `opened`, decides what the dialog shows; the chooser, the
 * analytics button and the dialog itself set it, and null closes it. The dialog is mounted only
 * while something is open, so its own state starts afresh each time.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Link, useSearchParams } from 'react-router'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import { hubLineTexts } from '@/core/i18n/resources/en/manager.hub'
import { useTexts } from '@/core/i18n/useTexts'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { ConnectStatusCard } from './ConnectStatusCard'
import { HubDialog, type HubDialogContent } from './HubDialog'
import { HubPanelChooser } from './HubPanelChooser'
import { type HubScreens, hubPanelList } from './hubPanelList'

/** Services, bookings, the shop and their payments behind one page; each panel opens in a dialog, also by the address. */
export function AdvancedManagementHub({ screens }: { screens: HubScreens }) {
  const texts = useTexts(hubTexts)
  const { subtitle } = useTexts(hubLineTexts)
  const isNarrow = useIsNarrow('md')
  const [query] = useSearchParams()
  // With `?panel=promotions` the page starts with that dialog open; a missing or unknown key finds
  // nothing and leaves it closed. The address is read into the state on the first render only, so
  // closing the dialog does not need to change the address.
  const asked = hubPanelList.find(({ key }) => key === query.get('panel'))
  const [opened, setOpened] = useState<HubDialogContent | null>(asked ?? null)

  const header = {
    title: texts.heading,
    subtitle,
    headerActions: (
      <>
        <Button variant="contained" component={Link} to="/manager/payments">
          {texts.quickActions.payments}
        </Button>
        <Button variant="outlined" onClick={() => setOpened('full-analytics')}>
          {texts.quickActions.analytics}
        </Button>
      </>
    ),
  }

  // On narrow screens `!isNarrow && header` is false, and spreading false adds no props: title,
  // subtitle and header buttons are left out, while `hiddenTitle` is still passed.
  return (
    <WorkspacePageHero {...(!isNarrow && header)} hiddenTitle={texts.heading} disableContentCard>
      <Stack useFlexGap spacing={2}>
        <ConnectStatusCard />
        <HubPanelChooser isNarrow={isNarrow} onOpen={setOpened} />
      </Stack>
      {opened && (
        <HubDialog
          content={opened}
          screens={screens}
          isNarrow={isNarrow}
          onChange={setOpened}
          onClose={() => setOpened(null)}
        />
      )}
    </WorkspacePageHero>
  )
}
