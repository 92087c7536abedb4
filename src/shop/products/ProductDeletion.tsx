import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { countOf, shortList } from '@/core/format'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Loaded } from '@/core/ui/Loaded'
import { waitingOrdersQuery } from '../orders/ordersApi'
import type { Product } from './product'
import { productsApi, wholeCatalog } from './productsApi'

export function ProductDeletion({ product: { id, name }, onClose }: { product: Product; onClose: () => void }) {
  const { dialog, labels, messages } = useTexts(productTexts)
  const waiting = useQuery(waitingOrdersQuery(id))
  return (
    <ConfirmAction
      title={`Delete ${name}?`}
      confirmLabel="Delete"
      cancelLabel={dialog.cancel}
      isDangerous
      confirmDisabled={waiting.isLoading}
      action={{
        mutationFn: () => productsApi.remove(id),
        invalidates: [wholeCatalog],
        successText: messages.deleted,
      }}
      failureText={messages.deleteFailed}
      onClose={onClose}
    >
      <DialogContentText>
        It leaves the shop for good. To stop selling it for a while, untick “{labels.visible}” in its editor.
      </DialogContentText>
      <Loaded query={waiting} what="orders" rows={1}>
        {(orders) =>
          orders.length > 0 && (
            <Alert severity="warning">
              Still to be fulfilled with it: {countOf(orders.length, 'order')} (
              {shortList(orders.map((order) => `#${order.id}`))}).
            </Alert>
          )
        }
      </Loaded>
    </ConfirmAction>
  )
}
