import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { openOrder, orderLists } from '../orders/ordersApi'

/** Stands where money may have moved without an answer; the step stays locked until the order has been read again. */
export function UnknownOutcome({ children }: { children: string }) {
  const queryClient = useQueryClient()
  function reload() {
    for (const query of [openOrder, orderLists]) void queryClient.invalidateQueries(query)
  }
  return (
    <Alert
      severity="warning"
      action={
        <Button color="inherit" size="small" onClick={reload}>
          Reload order
        </Button>
      }
    >
      No answer came, so {children}. Reload the order and check before you try again.
    </Alert>
  )
}
