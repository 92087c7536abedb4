/*
 * Shows the request for website access and, on a click, fetches the approval link for the session
 * and opens it. Approval itself happens on the page behind that link, so a successful action here
 * means only that the link was handed to the browser.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { browser } from '@/core/platform/browser'
import { isSafeLink } from '@/core/safety/links'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { tenantSupportApi } from './tenantSupportApi'

/** Leads the manager to the page on which a requested support session is approved. */
export function ApprovalBanner({ sessionId }: { sessionId: number }) {
  const approval = useAction({
    async mutationFn() {
      const link = await tenantSupportApi.approvalLink(sessionId)
      // A missing link and one that isSafeLink rejects end in the same message, and browser.open
      // is not reached. Throwing is what puts the action into its failed state, which the alert
      // below the banner shows.
      if (!link || !isSafeLink(link)) throw new UserError('Unable to open approval link.')
      browser.open(link)
    },
  })

  return (
    <>
      <Alert severity="info">
        <div>Support requested access to your website builder. Approve to allow editing for 30 minutes.</div>
        <Button
          size="small"
          variant="contained"
          loading={approval.isPending}
          onClick={() => approval.run()}
          sx={{ mt: 1 }}
        >
          Approve website access
        </Button>
      </Alert>
      <FailureAlert of={approval} fallback="Unable to approve support session." />
    </>
  )
}
