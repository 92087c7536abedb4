/*
 * Asks for confirmation before a product is removed. The name appears only in the question, while
 * the request goes by the ID, so products with the same name are not mixed up.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { Product } from './product'
import { productsApi, wholeCatalog } from './productsApi'

export function ProductDeletion({ product: { id, name }, onClose }: { product: Product; onClose: () => void }) {
  const { labels, messages } = useTexts(productTexts)
  const { deletion: texts } = useTexts(productListTexts)
  return (
    <ConfirmAction
      title={fill(texts.question, { name })}
      isDangerous
      action={{
        // After a success `wholeCatalog` is invalidated, so that cached queries under that key do
        // not keep the deleted product.
        mutationFn: () => productsApi.remove(id),
        invalidates: [wholeCatalog],
        successText: messages.deleted,
      }}
      failureText={messages.deleteFailed}
      onClose={onClose}
    >
      <DialogContentText>{fill(texts.text, { visible: labels.visible })}</DialogContentText>
    </ConfirmAction>
  )
}
