/*
 * Frames the drawer and chooses between its two tabs, availability and the employee's own shifts.
 * The state lives in the drawer object passed in, so the tab switch calls its open function
 * instead of setting anything here.
 */
import Box from '@mui/material/Box'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { HostedScreen, hosted } from '@/core/ui/hosted'
import { MyShiftView } from './MyShiftView'
import type { ShiftDrawer } from './useShiftDrawer'

/**
 * The dynamic import fetches the panel's code when it is needed, not with the drawer.
 */
const availabilityPanel = hosted(
  'SmartShiftAvailabilityPanel',
  () => import('../../smart_availability/SmartShiftAvailabilityPanel'),
)

const TABS = [
  { value: 'availability', label: 'Availability' },
  { value: 'shifts', label: 'My Shift' },
] as const

/** Toggles span the drawer, and they and the cards' buttons are high enough for a thumb. */
const thumbSx = {
  display: 'contents',
  '& .MuiToggleButtonGroup-root': { flexWrap: 'nowrap' },
  '& .MuiToggleButton-root': { flex: 'auto', minHeight: 44, lineHeight: 1.2 },
  '& article .MuiButton-root': { minHeight: 40 },
}

interface Props {
  drawer: ShiftDrawer
  onClose: () => void
}

export function MyShiftDrawer({ drawer, onClose }: Props) {
  // Without a tab the shifts are shown. offersAvailability governs the switch alone; which panel
  // appears depends on tab.
  const { tab = 'shifts', offersAvailability, open } = drawer
  return (
    <DetailDrawer title={tab === 'availability' ? 'Availability' : 'My Shift'} width={560} onClose={onClose}>
      <Box sx={thumbSx}>
        {offersAvailability && <SegmentedControl label="View" options={TABS} value={tab} onChange={open} />}
        {tab === 'availability' ? <HostedScreen of={availabilityPanel} /> : <MyShiftView drawer={drawer} />}
      </Box>
    </DetailDrawer>
  )
}
