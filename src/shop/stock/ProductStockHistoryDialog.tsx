import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Loaded } from '@/core/ui/Loaded'
import type { Product } from '../products/product'
import { MovementList } from './MovementList'
import { productMovementsQuery } from './stockApi'

export function ProductStockHistoryDialog({ product, onClose }: { product: Product; onClose: () => void }) {
  const movements = useQuery(productMovementsQuery(product.id))
  return (
    <DetailDialog
      title={product.name ? `Stock history - ${product.name}` : 'Stock history'}
      actions={<Button onClick={onClose}>Close</Button>}
      onClose={onClose}
    >
      <Loaded query={movements} what="stock movements">
        {({ items }) => <MovementList movements={items} emptyText="No stock movements yet." />}
      </Loaded>
    </DetailDialog>
  )
}
