/*
 * Shows the recent stock movements of one product in a dialog. The product's id selects the query,
 * whose rows go to the shared movement list without product names, since the title already carries
 * the name.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Loaded } from '@/core/ui/Loaded'
import type { Product } from '../products/product'
import { MovementList } from './MovementList'
import { productMovementsQuery } from './stockApi'

/**
 * A product without a name gets the general history title, so the placeholder in the text is never
 * filled with nothing.
 */
export function ProductStockHistoryDialog({ product, onClose }: { product: Product; onClose: () => void }) {
  const { stockHistory, stock: texts } = useTexts(productListTexts)
  const { close } = useReadyTexts(kitTexts)
  // Loads page 1 with a size of 100. The dialog has no pager, so older movements don't appear.
  const movements = useQuery(productMovementsQuery(product.id))
  return (
    <DetailDialog
      title={product.name ? fill(texts.historyTitle, { name: product.name }) : stockHistory}
      actions={<Button onClick={onClose}>{close}</Button>}
      onClose={onClose}
    >
      <Loaded query={movements} what={texts.whatMovements} failureText={texts.movementsFailed}>
        {({ items }) => <MovementList movements={items} emptyText={texts.empty} />}
      </Loaded>
    </DetailDialog>
  )
}
