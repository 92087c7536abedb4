/*
 * Greets the employee by the hour of the browser's clock, with a picture and a name. The name
 * comes from the home profile query, and the stored display name stands in until that query has
 * one.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Skeleton from '@mui/material/Skeleton'
import { alpha, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { greetingAt } from '@/core/dates/greetingAt'
import { Muted } from '@/core/ui/Muted'
import { storedDisplayName } from '../frame/storedUser'
import { homeProfileQuery } from './homeProfile'

const cardSx = ({ palette }: Theme) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 2,
  p: 2,
  backgroundImage: `linear-gradient(135deg, ${alpha(palette.primary.main, 0.14)}, ${alpha(palette.secondary.main, 0.05)})`,
})

export function HomeGreetingCard() {
  const { data, isLoading } = useQuery(homeProfileQuery)
  // The profile gives an empty string when no record holds a name, so this needs || and not ??.
  const known = data?.name || storedDisplayName()
  // Kept apart from the known name, so that the skeleton shows just while loading with no name at
  // hand. The avatar has a letter even then: the E of Employee.
  const name = known || 'Employee'
  return (
    <Card variant="outlined" sx={cardSx}>
      <Avatar
        src={data?.pictureUrl || undefined}
        alt=""
        sx={{ width: 58, height: 58, bgcolor: 'primary.main', color: 'primary.contrastText' }}
      >
        {name.charAt(0).toUpperCase()}
      </Avatar>
      <Box sx={{ minWidth: 0 }}>
        <Muted>{greetingAt(new Date().getHours())}</Muted>
        <Typography variant="h5" component="p" sx={{ fontWeight: 800, overflowWrap: 'anywhere' }}>
          {isLoading && !known ? <Skeleton width={140} /> : name}
        </Typography>
        <Muted variant="caption">Employee Home</Muted>
      </Box>
    </Card>
  )
}
