/*
 * Lists the providers of one chosen start time, each with a button that reports the choice. The
 * time comes from the parent and the pick goes back through onChoose, so nothing is remembered
 * here. The date and clock are worked out once and shared by the heading and the rows. A row can
 * be picked only while both the merged time and that provider's own slot are bookable.
 */
import Avatar from '@mui/material/Avatar'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemAvatar from '@mui/material/ListItemAvatar'
import ListItemText from '@mui/material/ListItemText'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { isSlotBookable } from '../shared/slot_picker/slotRules'
import { type MergedTimeSlot, momentOf, type TimeProvider } from './mergedTimes'
import { providerSeatsText, providersText } from './timeLabels'

/**
 * The parent owns the chosen time and has to pass a new one to change the list.
 */
interface Props {
  /**
   * Null until a time is chosen; a prompt then replaces the whole list.
   */
  time: MergedTimeSlot | null
  /** The zone in which the day's times are written. */
  zone: string
  /**
   * Joined to the clock in each row. The seats text follows after another dot, or is left out
   * along with its dot when empty.
   */
  serviceName: string
  /** What one of them takes for it. */
  priceOf?: (providerId: TimeProvider['id']) => ReactNode
  /**
   * Gets the merged time together with the provider, because the time alone does not say whose
   * slot was taken.
   */
  onChoose: (time: MergedTimeSlot, provider: TimeProvider) => void
  /**
   * Caps the list at 60% of the window's height and lets it scroll by itself, so the heading above
   * stays in view; otherwise the list grows with its rows.
   */
  isDrawer?: boolean
}

/** Who offers the chosen time, to choose one of them. */
export function ProviderChooser({ time, zone, serviceName, priceOf, onChoose, isDrawer = false }: Props) {
  // Has to come before momentOf and the list, which both need a time.
  if (!time) return <Typography>Choose a time to see available providers.</Typography>
  const moment = momentOf(time, zone)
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
                <>
                  <bdi>
                    {[`${moment?.clock} • ${serviceName}`, providerSeatsText(provider)].filter(Boolean).join(' • ')}
                  </bdi>
                  <br />
                  {priceOf?.(provider.id)}
                </>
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
