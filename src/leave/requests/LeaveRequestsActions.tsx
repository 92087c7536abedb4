/*
 * Draws the help button and a refresh button that marks the cached leave request lists as stale,
 * so that the one on screen loads again.
 */
import Refresh from '@mui/icons-material/Refresh'
import Button from '@mui/material/Button'
import { useIsFetching, useQueryClient } from '@tanstack/react-query'
import { LeaveReviewGuide } from './LeaveReviewGuide'
import { allLeaveRequestQueries } from './leaveRequestsApi'

/** The buttons beside the page's title while the requests are shown. */
export function LeaveRequestsActions() {
  const queryClient = useQueryClient()
  // The key is a prefix: a fetch for any filter or page counts, and keeps the button disabled
  // until it ends.
  const isLoading = useIsFetching(allLeaveRequestQueries) > 0
  return (
    <>
      <LeaveReviewGuide label="Help guide" />
      <Button
        variant="outlined"
        startIcon={<Refresh />}
        disabled={isLoading}
        onClick={() => void queryClient.invalidateQueries(allLeaveRequestQueries)}
      >
        Refresh
      </Button>
    </>
  )
}
