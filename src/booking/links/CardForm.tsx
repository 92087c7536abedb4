/*
 * Collects a card in the payment provider's own fields and charges it at the press of a button.
 * The library is loaded for the payment's account, then an effect opens a form with the secret and
 * mounts it into an empty div. The press hands that form to chargeCard, and the payment it returns
 * goes to onPaid of the caller's charge. A failure to load or mount replaces everything with a
 * retry, while a failed charge is told above the button and leaves the fields in place.
 */
import LockOutlined from '@mui/icons-material/LockOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTheme } from '@mui/material/styles'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useLocation } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { browser } from '@/core/platform/browser'
import { type CardForm as CardFields, openCardPayments } from '@/core/platform/payments'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { usePageRestore } from '../common/usePageRestore'
import { Waiting } from '../confirmation/Waiting'
import { chargeCard } from './chargeCard'
import type { PreparedPayment } from './startedPayment'
import type { Charge } from './useCharge'

interface Props {
  payment: PreparedPayment
  charge: Pick<Charge, 'openedAt' | 'onPaid'>
  confirmDue?: () => Promise<void>
}

interface Texts {
  button: string
  incomplete: string
}

const NOT_LOADED = 'The card form could not be loaded.'

/**
 * Called at module level, so each variant keeps its identity. Called during a render it would make
 * a new component type every time, and React would throw away the fields with what was typed.
 */
const makeCardForm = (texts: Texts) => (props: Props) => <CardForm {...props} {...texts} />

export const PaymentForm = makeCardForm({ button: 'Pay now', incomplete: 'Please check the payment form.' })
export const TipCardForm = makeCardForm({ button: 'Pay Tip', incomplete: 'Please check the form and try again.' })

/** The payment provider's fields for a card, and the button that charges it. */
function CardForm({ payment, charge: { openedAt, onPaid }, confirmDue, button, incomplete }: Props & Texts) {
  const { palette, typography } = useTheme()
  const { pathname } = useLocation()
  const box = useRef<HTMLDivElement>(null)
  const [form, setForm] = useState<CardFields | null>(null)
  const [failure, setFailure] = useState<UserError | null>(null)
  // Part of the query key, so that a retry loads the library afresh. A failed mount needs this
  // too: the failure took the div away, and with unchanged library.data the effect would not run
  // again to fill the new one.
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
    // form is set in the ready callback and not right after openForm, because the button is
    // enabled as soon as form is there.
    opened.mount(
      box.current,
      () => setForm(opened),
      (message) => setFailure(new UserError(message || NOT_LOADED)),
    )
    // Runs on unmount and before a form for another secret is opened. Clearing form disables the
    // button until the new fields are ready.
    return () => {
      opened.remove()
      setForm(null)
    }
  }, [library.data, payment.secret])

  // What has become of the payment at the bank is not in the page as it was left.
  usePageRestore(() => browser.reload())

  const charge = useAction({
    async mutationFn() {
      if (!form) throw new Error('Payment form is still loading.')
      return chargeCard(form, payment, { page: pathname, openedAt, incomplete, confirmDue })
    },
    onSuccess: (made) => onPaid(made),
    once: true,
  })

  if (failure || library.isError) {
    const tryAgain = () => {
      setFailure(null)
      setAttempt(attempt + 1)
    }
    return <FailureAlert error={failure ?? library.error} fallback={NOT_LOADED} onRetry={tryAgain} />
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
        onClick={() => charge.run()}
      >
        {charge.isPending ? 'Processing...' : button}
      </Button>
    </Box>
  )
}
