import Alert from '@mui/material/Alert'
import { formatTime } from '@/core/dates/formatDate'

/** Says why the time that was chosen before is not chosen any more. */
export const TakenTime = ({ time }: { time: string }) => (
  <Alert severity="info">{formatTime(time)} is not free. Choose another time.</Alert>
)
