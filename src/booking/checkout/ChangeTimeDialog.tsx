/*
 * Moves an appointment that is already in the basket to another day, hour or provider. The date,
 * which starts as the line's own, goes with the service's providers into useDayTimes, and the
 * times found there fill the buttons. A picked time opens the chooser, and the provider picked in
 * it leads through choose to a new service line. That line is only handed to onChoose: storing it
 * and closing the dialog are left to the parent.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { type MergedTimeSlot, slotOf, type TimeProvider } from '../availability/mergedTimes'
import { ProviderChooser } from '../availability/ProviderChooser'
import { TimeButtons } from '../availability/TimeButtons'
import { useDayTimes } from '../availability/useDayTimes'
import { type ServiceLine, serviceCartLine } from '../basket/cartLine'
import { ProviderPrice } from '../service/ProviderPrice'
import { asGivenBy, providerServicesQuery } from '../service/providersApi'
import type { PublicProvider } from '../shared/publicService'
import { movedServiceLine } from './pricing'

interface Props {
  slug: string
  line: ServiceLine
  onChoose: (moved: ServiceLine) => void
  onClose: () => void
}

/**
 * Kept outside the component so that the list has one identity from render to render while the
 * team loads. A fresh [] each time would look like changed providers to whatever compares by
 * reference.
 */
const NOBODY: PublicProvider[] = []

/** Another time for an appointment that is already in the basket. */
export function ChangeTimeDialog({ slug, line, onChoose, onClose }: Props) {
  const queries = useQueryClient()
  const [date, setDate] = useState(line.date)
  const [time, setTime] = useState<MergedTimeSlot | null>(null)
  const team = useQuery({
    queryKey: ['service-providers', slug, line.service_id],
    queryFn: () => publicSiteApi.getServiceEmployees<PublicProvider[]>(slug, line.service_id),
  })
  // Add-ons lengthen the visit, so their minutes count in the search for free times. A missing or
  // unreadable duration counts as 0: 15, 10 and undefined make 25.
  const addonMinutes = line.addons.reduce((minutes, { duration }) => minutes + (Number(duration) || 0), 0)
  const providers = team.data ?? NOBODY
  const day = useDayTimes({ slug, serviceId: line.service_id, providers, date, addonMinutes, lineId: line.id })

  // The service is rebuilt from the line, so the chooser's prices and the moved line both start
  // from the price in the basket.
  const { service_id, service_name, price, allow_packages } = line
  const service = { id: service_id, name: service_name, base_price: price, allow_packages }
  const choosing = useRef<HTMLDivElement>(null)
  // On a phone, those who offer the time would stand below the dialog's edge.
  useEffect(() => {
    if (time) choosing.current?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }, [time])

  async function choose(chosen: MergedTimeSlot, provider: TimeProvider) {
    // Without a slot for this provider at the merged time nothing changes, and the dialog stays
    // open for another choice.
    const slot = slotOf(chosen, provider)
    if (!slot) return
    // A failed request becomes undefined instead of an error, so the move still goes through, only
    // without the provider's own terms.
    const own = await queries.fetchQuery(providerServicesQuery(slug, provider.id)).catch(() => undefined)
    onChoose(movedServiceLine(line, serviceCartLine(asGivenBy(service, own), provider, slot)))
  }

  return (
    <Dialog open fullWidth maxWidth="sm" onClose={onClose} aria-labelledby="change-time">
      <DialogTitle id="change-time">Choose another time for {line.service_name}</DialogTitle>
      <DialogContent>
        <Stack spacing={2.5} sx={{ pt: 1 }}>
          <DateField
            label="Date"
            value={date}
            onChange={({ target }) => {
              setDate(target.value)
              // A time belongs to the day it was picked on. Without this reset the chooser would
              // go on offering the old day's slot under the new date.
              setTime(null)
            }}
          />
          <FailureAlert of={team} fallback="Unable to load availability." onRetry={team.refetch} />
          {!team.error && (
            <div>
              <TimeButtons
                day={{ ...day, isLoading: day.isLoading || team.isPending }}
                date={date || null}
                selectedKey={time?.key ?? null}
                onSelect={setTime}
              />
              {day.times.length > 0 && (
                <Typography variant="body2" sx={{ mt: 1 }}>
                  Times are shown in {day.zone}.
                </Typography>
              )}
            </div>
          )}
          {time && (
            <div ref={choosing}>
              <ProviderChooser
                time={time}
                zone={day.zone}
                serviceName={line.service_name}
                priceOf={(id) => <ProviderPrice slug={slug} service={service} providerId={id} />}
                onChoose={choose}
              />
            </div>
          )}
        </Stack>
      </DialogContent>
      <DialogActions>
        <Button onClick={onClose}>Cancel</Button>
      </DialogActions>
    </Dialog>
  )
}
