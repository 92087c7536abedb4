/*
 * Places the shift calendar either in a titled section or directly in full screen, where closing
 * leads on to the available shifts view.
 */
import { Section } from '@/core/ui/layout/SectionCard'
import { useManagerWorkspace } from '@/manager/shared/managerViews'
import { ShiftDayCalendar } from './ShiftDayCalendar'

export const AssignedShiftsView = () => (
  <Section title="Available Shifts (Assigned)">
    <ShiftDayCalendar />
  </Section>
)

export function FullScreenShiftsView() {
  const { openManagerView } = useManagerWorkspace()
  return <ShiftDayCalendar openFullScreenOnMount onCloseFullScreen={() => openManagerView('available-shifts')} />
}
