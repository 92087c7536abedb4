/*
 * Fills the place of a monitoring view with a fixed message; it loads nothing.
 */
import MonitorHeart from '@mui/icons-material/MonitorHeartOutlined'
import { EmptyState } from '@/core/ui/EmptyState'

export const ShiftMonitoringNotice = () => (
  <EmptyState icon={<MonitorHeart />} title="Coming soon">
    We're finalizing the new monitoring view. Check back soon.
  </EmptyState>
)
