/*
 * Lets the client add extras to the appointments in the basket. The button opens a dialog that
 * shows the add-ons of one appointment, or first a list of appointments when there are several.
 * Ticking a box writes straight to the basket, and the basket in turn decides which boxes are
 * ticked, so there is no separate draft to save; "Done" merely closes the dialog.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import FormControlLabel from '@mui/material/FormControlLabel'
import List from '@mui/material/List'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDollars } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import type { BookingAddon } from '@/services/shared/catalog'
import { isServiceLine, type ServiceLine } from '../basket/cartLine'
import { updateCart, useCart } from '../basket/cartStore'
import { appointmentTime } from '../basket/lineTexts'
import { firstPicture } from '../shared/publicService'
import { loadAddons } from './addonsApi'
import { toggleAddon } from './pricing'

interface ListProps {
  slug: string
  line: ServiceLine
  currency: string
  /**
   * Called for ticking and unticking alike; the receiver works out which of the two it is.
   */
  onToggle: (addon: BookingAddon) => void
}

/**
 * Loads the add-ons of the line's service and shows them with their prices. The ticks come from
 * line.addon_ids, so a box changes only once the basket has changed and a new line is passed in.
 */
function AddonList({ slug, line, currency, onToggle }: ListProps) {
  // The key names the service and not the basket line, so two appointments for the same service
  // share one answer.
  const { data, error, isPending, refetch } = useQuery({
    queryKey: ['addons', slug, line.service_id],
    queryFn: () => loadAddons(slug, line.service_id),
  })
  // These checks come in this order because data is certain to be there only after both waiting
  // and failure are ruled out.
  if (isPending) return <LoadingRows label="Loading add-ons" height={72} rows={2} />
  if (error) return <FailureAlert error={error} fallback="Unable to load add-ons." onRetry={refetch} />
  if (!data.length) return <Typography>No add-ons available for this service.</Typography>
  return (
    <Stack spacing={2}>
      {data.map((addon) => {
        const picture = firstPicture(addon.images)
        return (
          <Stack key={addon.id} direction="row" spacing={2}>
            {picture && (
              <Box
                component="img"
                src={picture}
                alt={addon.name || 'Add-on'}
                loading="lazy"
                sx={{ width: 72, height: 72, objectFit: 'cover', borderRadius: 1, flexShrink: 0 }}
              />
            )}
            <div>
              <FormControlLabel
                control={
                  <Checkbox checked={line.addon_ids.includes(addon.id as number)} onChange={() => onToggle(addon)} />
                }
                label={`${addon.name}     ${formatDollars(addon.base_price, currency)}`}
                slotProps={{ typography: { sx: { whiteSpace: 'pre-wrap' } } }}
              />
              <Typography variant="body2">{addon.description}</Typography>
            </div>
          </Stack>
        )
      })}
    </Stack>
  )
}

/** The button "Add-on(s)" and its dialogs: with several appointments the client first says for which. */
export function AddonPicker({ slug, currency }: { slug: string; currency: string }) {
  // Products and packages in the basket are left out. With no appointment remaining, the button is
  // disabled and an open dialog closes.
  const lines = useCart(slug).filter(isServiceLine)
  const [isOpen, setIsOpen] = useState(false)
  // Holds the id and not the line itself, so each render finds the line's current state in the
  // basket.
  const [chosenId, setChosenId] = useState('')
  // A single appointment needs no choice. Otherwise line stays undefined, and the dialog shows the
  // list, until an id is chosen; the same happens when the chosen line has left the basket.
  const line = lines.length === 1 ? lines[0] : lines.find(({ id }) => id === chosenId)

  // The former choice is cleared on opening, so with several appointments the client is asked
  // again each time. Clearing it on closing instead would switch a dialog that is still fading out
  // back to the list.
  const open = () => {
    setChosenId('')
    setIsOpen(true)
  }
  const close = () => setIsOpen(false)
  // Works on the basket as it is at that moment and not on the lines of the last render. Only the
  // line with the matching id is replaced, and the others are returned as they are; if two
  // appointments are for the same service, the add-on goes to the chosen one alone.
  const toggle = (addon: BookingAddon) =>
    updateCart(slug, (present) =>
      present.map((one) => (isServiceLine(one) && one.id === line?.id ? toggleAddon(one, addon) : one)),
    )

  return (
    <>
      <Button variant="outlined" disabled={!lines.length} onClick={open}>
        Add-on(s)
      </Button>
      <Dialog open={isOpen && lines.length > 0} onClose={close} fullWidth maxWidth="sm" aria-labelledby="addons-title">
        <DialogTitle id="addons-title">
          {line ? `Add-ons for ${line.service_name}` : 'Select a service to add add-ons'}
        </DialogTitle>
        <DialogContent>
          {line ? (
            <AddonList slug={slug} line={line} currency={currency} onToggle={toggle} />
          ) : (
            <List disablePadding>
              {lines.map((line) => (
                <ListItemButton key={line.id} onClick={() => setChosenId(line.id)}>
                  <ListItemText
                    primary={`${line.service_name}   ${line.artist_name} (${appointmentTime(line)})`}
                    slotProps={{ primary: { sx: { whiteSpace: 'pre-wrap' } } }}
                  />
                </ListItemButton>
              ))}
            </List>
          )}
        </DialogContent>
        <DialogActions>
          <Button onClick={close}>Done</Button>
        </DialogActions>
      </Dialog>
    </>
  )
}
