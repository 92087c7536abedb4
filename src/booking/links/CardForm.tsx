import LockOutlined from '@mui/icons-material/LockOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTheme } from '@mui/material/styles'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useLocation } from 'react-router'
import { browser } from '@/core/platform/browser'
import { type CardForm as CardFields, type CardPayment, openCardPayments } from '@/core/platform/payments'
import { useOnce } from '../confirmation/useOnce'
import { Waiting } from '../confirmation/Waiting'
import { chargeCard } from './chargeCard'
import type { PreparedPayment } from './startedPayment'

interface Props {
  payment: PreparedPayment
  onPaid: (payment: CardPayment) => void
}

interface Texts {
  button: string
  incomplete: string
}

const makeCardForm = (texts: Texts) => (props: Props) => <CardForm {...props} {...texts} />

export const PaymentForm = makeCardForm({ button: 'Pay now', incomplete: 'Please check the payment form.' })
export const TipCardForm = makeCardForm({ button: 'Pay Tip', incomplete: 'Please check the form and try again.' })

/** The payment provider's fields for a card, and the button that charges it. */
function CardForm({ payment, onPaid, button, incomplete }: Props & Texts) {
  const { palette, typography } = useTheme()
  const { pathname } = useLocation()
  const box = useRef<HTMLDivElement>(null)
  const [form, setForm] = useState<CardFields | null>(null)
  const [failure, setFailure] = useState<string | null>(null)
  const [attempt, setAttempt] = useState(0)
  const library = useQuery({
    queryKey: ['card-payments', payment.account, attempt],
    queryFn: () => openCardPayments(payment.account),
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: other colors must not empty the form
  useEffect(() => {
    if (!library.data || !box.current) return
    const opened = library.data.openForm(payment.secret, {
      theme: palette.mode === 'dark' ? 'night' : 'stripe',
      variables: {
        colorPrimary: palette.primary.main,
        colorBackground: palette.background.paper,
        colorText: palette.text.primary,
        fontFamily: typography.fontFamily,
      },
    })
    opened.mount(
      box.current,
      () => setForm(opened),
      (message) => setFailure(message ?? ''),
    )
    return () => {
      opened.remove()
      setForm(null)
    }
  }, [library.data, payment.secret])

  useEffect(() => {
    // Back from a bank's page, the browser may show this one as it was left: what has become of the payment is not in it.
    const wake = ({ persisted }: PageTransitionEvent) => persisted && browser.reload()
    window.addEventListener('pageshow', wake)
    return () => window.removeEventListener('pageshow', wake)
  }, [])

  const charge = useOnce(async () => {
    if (!form) throw new Error('Payment form is still loading.')
    onPaid(await chargeCard(form, payment, { page: pathname, incomplete }))
  })

  if (failure !== null || library.isError) {
    const tryAgain = () => {
      setFailure(null)
      setAttempt(attempt + 1)
    }
    return (
      <Alert
        severity="error"
        action={
          <Button color="inherit" size="small" onClick={tryAgain}>
            Try again
          </Button>
        }
      >
        {failure || 'The card form could not be loaded.'}
      </Alert>
    )
  }
  return (
    <Box sx={{ display: 'grid', gap: 2.5 }}>
      {!form && <Waiting>Payment form is still loading.</Waiting>}
      <div ref={box} />
      {charge.error && <Alert severity="error">{charge.error.message}</Alert>}
      <Button
        variant="contained"
        size="large"
        fullWidth
        disabled={!form}
        loading={charge.isPending}
        loadingPosition="start"
        startIcon={<LockOutlined />}
        onClick={() => charge.take()}
      >
        {charge.isPending ? 'Processing...' : button}
      </Button>
    </Box>
  )
}
