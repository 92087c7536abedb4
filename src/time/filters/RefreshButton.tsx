/*
 * Draws a button that refetches a query and is disabled while it is fetching, when a busy label
 * may replace "Refresh".
 */
import Refresh from '@mui/icons-material/Refresh'
import Button from '@mui/material/Button'

interface Props {
  query: { isFetching: boolean; refetch: () => unknown }
  busyLabel?: string
}

export const RefreshButton = ({ query, busyLabel }: Props) => (
  <Button variant="outlined" startIcon={<Refresh />} disabled={query.isFetching} onClick={() => query.refetch()}>
    {(query.isFetching && busyLabel) || 'Refresh'}
  </Button>
)
