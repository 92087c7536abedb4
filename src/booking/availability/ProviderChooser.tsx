import Avatar from '@mui/material/Avatar'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemAvatar from '@mui/material/ListItemAvatar'
import ListItemText from '@mui/material/ListItemText'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { momentInZone } from '@/core/dates/zonedMoment'
import { safeMediaUrl } from '@/core/safety/links'
import { isSlotBookable } from '@/services/shared/slotRules'
import type { MergedTimeSlot, TimeProvider } from './mergedTimes'
import { providerSeatsText, providersText } from './timeLabels'

interface Props {
  time: MergedTimeSlot | null
  /** The zone in which the day's times are written. */
  zone: string
  serviceName: string
  onChoose: (time: MergedTimeSlot, provider: TimeProvider) => void
  isDrawer?: boolean
}

/** Who offers the chosen time, to choose one of them. */
export function ProviderChooser({ time, zone, serviceName, onChoose, isDrawer = false }: Props) {
  if (!time) return <Typography>Choose a time to see available providers.</Typography>
  const moment = momentInZone(time.start_utc, zone)
  return (
    <>
      <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
        <Typography component="h3" variant="subtitle1" sx={{ fontWeight: 600 }}>
          <bdi>
            Choose a Provider — {moment?.longDate} · {moment?.clock}
          </bdi>
        </Typography>
        <Chip size="small" label={<bdi>{providersText(time)}</bdi>} />
      </Stack>
      <List sx={isDrawer ? { maxHeight: '60vh', overflowY: 'auto' } : undefined}>
        {time.providers.map((provider) => (
          <ListItem key={provider.id} disableGutters>
            <ListItemAvatar>
              <Avatar src={safeMediaUrl(provider.profile_image_url) || undefined} alt={provider.full_name}>
                {provider.full_name.charAt(0) || '•'}
              </Avatar>
            </ListItemAvatar>
            <ListItemText
              primary={provider.full_name}
              secondary={
                <bdi>
                  {[`${moment?.time} • ${serviceName}`, providerSeatsText(provider)].filter(Boolean).join(' • ')}
                </bdi>
              }
            />
            <Button
              variant="outlined"
              aria-label={`Select ${provider.full_name}`}
              disabled={!isSlotBookable(time) || !isSlotBookable(provider)}
              onClick={() => onChoose(time, provider)}
            >
              Select
            </Button>
          </ListItem>
        ))}
      </List>
    </>
  )
}
