import DialogContentText from '@mui/material/DialogContentText'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { Product } from './product'
import { productsApi, wholeCatalog } from './productsApi'

export function ProductDeletion({ product: { id, name }, onClose }: { product: Product; onClose: () => void }) {
  const { dialog, labels, messages } = useTexts(productTexts)
  return (
    <ConfirmAction
      title={`Delete ${name}?`}
      confirmLabel="Delete"
      cancelLabel={dialog.cancel}
      isDangerous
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
    </ConfirmAction>
  )
}
