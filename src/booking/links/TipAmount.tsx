/*
 * Lets the client choose a suggested amount or type one, and asks the server to prepare a payment
 * for it. Chips and number field share one `amount`, so each shows what the other has set. On
 * submit the amount is converted to cents and checked, and the prepared payment goes up to the
 * parent together with those cents. No card is involved at this stage.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { type FormEvent, useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { toCents } from '@/core/money/cents'
import { formatMoney } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { NumberField } from '@/core/ui/form/NumberField'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import type { PreparedPayment } from './startedPayment'
import { visitLinkApi } from './visitLinkApi'

/**
 * The radius is half the height, which gives round ends. The doubled `&&` raises the specificity,
 * so the colours of the pressed chip win over the Chip's own rules.
 */
const chipSx = {
  height: 44,
  px: 1,
  borderRadius: 22,
  fontSize: '1rem',
  '&&[aria-pressed="true"]': { bgcolor: 'primary.dark', color: 'primary.contrastText' },
}

/**
 * Amount and payment travel together, so the sum shown beside the card form is the one the payment
 * was prepared for, even though `amount` is gone by then.
 */
export interface PreparedTip {
  cents: number
  payment: PreparedPayment
}

interface Props {
  link: AppointmentLink
  /** `offers` are the amounts that the business suggests. */
  visit: { currency: string; offers: number[] }
  onPrepared: (tip: PreparedTip) => void
}

/** Asks how much the tip shall be, and has a payment of that amount prepared. */
export function TipAmount({ link, visit: { currency, offers }, onPrepared }: Props) {
  // With offers of 5, 10 and 20 it starts at 5. Typing 10 marks the second chip, and typing 7
  // marks none. Null stands for an empty field, which is also the start when there are no offers.
  const [amount, setAmount] = useState<number | null>(offers[0] ?? null)
  const preparation = useAction({
    async mutationFn() {
      const cents = toCents(amount)
      // Checked after the conversion and before the request, so a zero or negative tip never
      // reaches the server. The message appears in the alert above the button.
      if (cents <= 0) throw new UserError('Tip must be greater than 0.')
      return { cents, payment: await visitLinkApi.prepareTip(link, cents, currency) }
    },
    onSuccess: (tip) => onPrepared(tip),
    // Nothing is charged yet.
    isRepeatable: true,
    once: true,
  })

  // The form is `noValidate`, so the browser holds nothing back and the amount is judged in the
  // action alone.
  function goOn(event: FormEvent) {
    event.preventDefault()
    preparation.run()
  }

  return (
    <Box component="form" noValidate onSubmit={goOn} sx={{ display: 'grid', gap: 2.5 }}>
      <Typography id="tip-amounts" component="h2" variant="h6">
        Choose an amount
      </Typography>
      <Box role="group" aria-labelledby="tip-amounts" sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        {offers.map((offer) => (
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
      <FailureAlert of={preparation} fallback="Failed to create payment intent." />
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
