import Typography from '@mui/material/Typography'
import { formatDate } from '@/core/dates/formatDate'

/** A page that was written out ahead holds the date in the build's locale, which need not be the reader's. */
export const PostDate = ({ date }: { date: string }) => (
  <Typography
    component="time"
    dateTime={date}
    variant="caption"
    sx={{ color: 'text.secondary' }}
    suppressHydrationWarning
  >
    {formatDate(date)}
  </Typography>
)
