import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'

interface Props {
  title: string
  date: string
  time: string
  /** The zone in which date and time are written. */
  zone: string
}

/** What was booked, and when: the lines that a client looks for. */
export const VisitPanel = ({ title, date, time, zone }: Props) => (
  <Box sx={{ width: '100%', p: 2, borderRadius: 2, bgcolor: 'action.hover', textAlign: 'center' }}>
    <Typography>{title}</Typography>
    <Typography sx={{ fontSize: '1.2rem', fontWeight: 700, lineHeight: 1.4 }}>
      <bdi>
        {date}{' '}
        <Box component="span" sx={{ whiteSpace: 'nowrap' }}>
          - {time}
        </Box>
      </bdi>
    </Typography>
    <Typography variant="body2">({zone})</Typography>
  </Box>
)
