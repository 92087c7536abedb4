/*
 * Turns the result of a booking into a receipt: where the confirmation went, the appointments with
 * their times, what is still to be paid, and the ways onward. All of this is read from the
 * confirmation that is passed in, while the settings add the currency and the note about tax. The
 * links carry along the embed query of the current address, so that following one does not drop
 * it.
 */
import CheckCircleOutlined from '@mui/icons-material/CheckCircleOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useEffect, useRef } from 'react'
import { Link, useLocation } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { formatMoney } from '@/core/money/formatMoney'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { appointmentMoment } from '@/services/shared/bookingTimes'
import { StillInBasket } from '../basket/StillInBasket'
import { spanText } from '../common/spanText'
import { Amount } from './Amount'
import type { CheckoutSettings } from './checkoutSettings'
import type { ServiceResult } from './sending/directBooking'
import type { CheckoutConfirmation } from './sending/submitCheckout'

/**
 * Takes the most exact form that the result allows. Two local ends give a span; a date with a
 * timezone gives the long date, clock and zone; anything less gives the bare fields. With the date
 * 2026-03-06 and no start_time, join turns the gap into an empty string and trim removes the blank
 * after the date. Without a date the text is empty.
 */
function timeText({ start_local, end_local, date, start_time, timezone }: ServiceResult): string {
  if (start_local && end_local) return spanText(start_local, end_local)
  if (!date) return ''
  const moment = timezone ? appointmentMoment({ date, start_time, timezone }) : null
  return moment ? `${moment.longDate} at ${moment.clock} (${moment.zone})` : [date, start_time].join(' ').trim()
}

const dueSx = { mt: 1.5, fontWeight: 600 }

/** Stands in place of the checkout once appointments have been booked without a payment page. */
export function CheckoutConfirmationPanel({
  slug,
  settings,
  confirmation,
}: {
  slug: string
  settings: CheckoutSettings
  confirmation: CheckoutConfirmation
}) {
  const { customer, serviceResults, total } = confirmation
  const { basePath, homeHref } = siteAddress(slug)
  const embed = embedQuery(useLocation().search)
  const title = useRef<HTMLHeadingElement>(null)
  // The button that was pressed is gone: the reader, and the eye, continue here. With -1 the focus would go to a button.
  useEffect(() => title.current?.focus(), [])

  // A total of 0 shows no amount due. In the bookings link a filled embed already brings its
  // question mark, so the page parameter follows with an ampersand; an empty one needs the
  // question mark itself.
  return (
    <Card sx={{ maxWidth: 720, mx: 'auto', p: { xs: 2.5, sm: 4 } }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
        <CheckCircleOutlined color="success" fontSize="large" />
        <Typography ref={title} tabIndex={-1} variant="h4" component="h1" sx={{ fontWeight: 700, outline: 'none' }}>
          Order confirmed
        </Typography>
      </Box>
      <Typography sx={{ mt: 1.5 }}>We sent a confirmation to {customer.email || 'your inbox'}.</Typography>
      <StillInBasket slug={slug} />
      {serviceResults.length > 0 && (
        <>
          <Typography component="h2" sx={{ mt: 3, fontSize: '1.15rem', fontWeight: 700 }}>
            Appointments
          </Typography>
          <Box component="ul" sx={{ m: 0, p: 0, listStyle: 'none' }}>
            {serviceResults.map((result, index) => {
              // Either id may be missing, so the key falls back to the position, which holds
              // because the panel does not reorder the list. The artist is named only beside a
              // service name.
              const { appointment_id, id, service_name, artist_name } = result
              return (
                <Box
                  component="li"
                  key={appointment_id ?? id ?? index}
                  sx={{ py: 1.5, borderBottom: 1, borderColor: 'divider' }}
                >
                  <Typography sx={{ fontWeight: 600 }}>
                    {service_name ? `${service_name}${artist_name ? ` with ${artist_name}` : ''}` : 'Appointment'}
                  </Typography>
                  <Typography variant="body2">{timeText(result)}</Typography>
                </Box>
              )
            })}
          </Box>
          {total > 0 && (
            <Amount label={`To be paid at the appointments${settings.isTaxOpen ? ', before tax' : ''}`} sx={dueSx}>
              {formatMoney(total, settings.currency)}
            </Amount>
          )}
        </>
      )}
      <Typography sx={{ my: 3 }}>
        Need to make a change? Reply to the confirmation email and our team will help.
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        <Button variant="contained" component={Link} to={`${basePath}/products${embed}`}>
          Continue shopping
        </Button>
        {serviceResults.length > 0 && (
          <Button variant="outlined" component={Link} to={`${homeHref}${embed ? `${embed}&` : '?'}page=my-bookings`}>
            View my bookings
          </Button>
        )}
        <Button component={Link} to={`${homeHref}${embed}`}>
          Back to home
        </Button>
      </Box>
    </Card>
  )
}
