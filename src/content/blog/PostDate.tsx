import Typography from '@mui/material/Typography'

/** A date without a time is that day wherever the reader is; an instant falls on the reader's own day. */
const postDateText = (stored: string) =>
  new Date(stored).toLocaleDateString(undefined, {
    calendar: 'gregory',
    dateStyle: 'medium',
    timeZone: stored.includes('T') ? undefined : 'UTC',
  })

/** A page that was written out ahead holds the date in the build's locale, which need not be the reader's. */
export const PostDate = ({ date }: { date: string }) => (
  <Typography
    component="time"
    dateTime={date}
    variant="caption"
    sx={{ color: 'text.secondary' }}
    suppressHydrationWarning
  >
    {postDateText(date)}
  </Typography>
)
