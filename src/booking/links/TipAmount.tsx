import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { type FormEvent, useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { toCents } from '@/core/money/cents'
import { formatMoney } from '@/core/money/formatMoney'
import { NumberField } from '@/core/ui/form/NumberField'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import type { PreparedPayment } from './startedPayment'
import { visitLinkApi } from './visitLinkApi'

const OFFERED = [5, 10, 20]

const chipSx = {
  height: 44,
  px: 1,
  borderRadius: 22,
  fontSize: '1rem',
  '&&[aria-pressed="true"]': { bgcolor: 'primary.dark', color: 'primary.contrastText' },
}

export interface PreparedTip {
  cents: number
  payment: PreparedPayment
}

interface Props {
  link: AppointmentLink
  currency: string
  onPrepared: (tip: PreparedTip) => void
}

/** Asks how much the tip shall be, and has a payment of that amount prepared. */
export function TipAmount({ link, currency, onPrepared }: Props) {
  const [amount, setAmount] = useState<number | null>(5)
  const [isTooSmall, setIsTooSmall] = useState(false)
  const preparation = useAction({
    mutationFn: (cents: number) => visitLinkApi.prepareTip(link, cents, currency),
    onSuccess: (payment, cents) => onPrepared({ cents, payment }),
    // Nothing is charged yet.
    isRepeatable: true,
    once: true,
  })

  function goOn(event: FormEvent) {
    event.preventDefault()
    const cents = toCents(amount)
    setIsTooSmall(cents <= 0)
    if (cents > 0) preparation.run(cents)
  }
  const error = isTooSmall
    ? 'Tip must be greater than 0.'
    : preparation.error && errorMessage(preparation.error, 'Failed to create payment intent.')

  return (
    <Box component="form" noValidate onSubmit={goOn} sx={{ display: 'grid', gap: 2.5 }}>
      <Typography id="tip-amounts" component="h2" variant="h6">
        Choose an amount
      </Typography>
      <Box role="group" aria-labelledby="tip-amounts" sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        {OFFERED.map((offer) => (
          <Chip
            key={offer}
            label={formatMoney(offer, currency)}
            aria-pressed={amount === offer}
            onClick={() => setAmount(offer)}
            sx={chipSx}
          />
        ))}
      </Box>
      <NumberField
        label={`Custom amount (${currency})`}
        value={amount}
        onChange={setAmount}
        sx={{ maxWidth: 'none' }}
        fullWidth
      />
      {error && <Alert severity="error">{error}</Alert>}
      <Button
        type="submit"
        variant="contained"
        size="large"
        fullWidth
        loading={preparation.isPending}
        loadingPosition="start"
      >
        {preparation.isPending ? 'Preparing…' : 'Continue to Payment'}
      </Button>
    </Box>
  )
}
