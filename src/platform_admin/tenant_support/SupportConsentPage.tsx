/*
 * Presents the support access agreement and sends the manager's approval, identified by the token
 * in the page's address. Submitting runs the action, which checks the box and the token before
 * calling the server. A refusal is turned from the server's error code into a sentence, and where
 * the state of access is unclear a link to the tickets is offered.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { Link as RouterLink, useSearchParams } from 'react-router'
import { supportAccessAgreement } from '@/content/shared/supportAccessAgreement'
import { errorBody, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { CardPage } from '../shared/CardPage'
import { supportConsentTexts } from './supportConsentTexts'
import { tenantSupportApi } from './tenantSupportApi'

/**
 * Shared by the local check and the server's refusal, so both read the same.
 */
const BOX_NOT_CHECKED = 'Please check the box to continue.'

/**
 * Keyed by the error code in the server's answer. A code that isn't listed falls through to the
 * general "Unable to approve" text.
 */
const REFUSALS: Record<string, string> = {
  token_expired: 'This approval link has been used already, or has expired. Your ticket says whether access is open.',
  invalid_token: 'This approval link is invalid.',
  consent_required: BOX_NOT_CHECKED,
}

const openTickets = (
  <Button size="small" color="inherit" component={RouterLink} to="/manager/tickets">
    Open tickets
  </Button>
)

/** Where a manager grants a requested support session. It needs no sign-in. */
export function SupportConsentPage() {
  const token = useSearchParams()[0].get('token')
  const [hasAgreed, setHasAgreed] = useState(false)
  const approval = useAction({
    once: true,
    // A link approves once.
    isRepeatable: true,
    async mutationFn() {
      // The button stays enabled while the box is empty, so this check gives the explanation. It
      // must come before the call: approve receives only the token and learns nothing of the box.
      if (!hasAgreed) throw new UserError(BOX_NOT_CHECKED)
      // Covers an address without a token as well as one with an empty token.
      if (!token) throw new UserError('Invalid or missing token.')
      await tenantSupportApi.approve(token)
    },
  })
  // Empty when the failure brought no error code, for instance before any attempt; that matches no
  // entry in REFUSALS.
  const reason = errorBody(approval.error).error ?? ''

  // The tickets link appears with an expired or used token, and with a request whose outcome is
  // unknown, since access may be open already and the ticket tells. After success the button stays
  // disabled, so the token isn't sent again from here.
  return (
    <CardPage title="Support Access Approval" maxWidth={720} onSubmit={() => approval.run()}>
      <Muted>Please review and approve the support access request.</Muted>
      <Stack spacing={1.25} sx={{ p: 2, borderRadius: 1, bgcolor: 'action.hover' }}>
        <Heading variant="subtitle1">Agreement (Support Access Consent)</Heading>
        <Typography>{supportAccessAgreement}</Typography>
        {supportConsentTexts.map((text) => (
          <Typography key={text}>• {text}</Typography>
        ))}
        <Typography>
          View the standalone agreement{' '}
          <Link component={RouterLink} to="/legal/support-access-consent" underline="always">
            here
          </Link>
          .
        </Typography>
      </Stack>
      <SwitchField
        checkbox
        label="I agree and approve temporary support access."
        value={hasAgreed}
        onChange={setHasAgreed}
      />
      <FailureAlert of={approval} fallback={REFUSALS[reason] ?? 'Unable to approve. Please try again.'} words="fixed" />
      {(reason === 'token_expired' || isOutcomeUnknown(approval.error)) && openTickets}
      {approval.isSuccess && (
        <Alert severity="success" action={openTickets}>
          Approved. You can close this page.
        </Alert>
      )}
      <Button type="submit" variant="contained" disabled={approval.isPending || approval.isSuccess}>
        {approval.isPending ? 'Approving...' : 'Approve access'}
      </Button>
    </CardPage>
  )
}
