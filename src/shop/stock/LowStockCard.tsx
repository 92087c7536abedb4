import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { productLabel } from '../products/product'
import { lowStockQuery } from './stockApi'

const LISTED = 5

export const LowStockCard = () => (
  <Loaded query={useQuery(lowStockQuery)} what="low-stock alerts" rows={1} words="fixed">
    {({ summary, items }) => (
      <Card variant="outlined" sx={{ p: 1.5, display: 'grid', gap: 1.5 }}>
        <Row>
          <StatusChip
            color={summary?.count ? 'warning' : 'default'}
            label={`Low-stock alerts: ${summary?.count ?? 0}`}
          />
          <StatusChip label={`Out of stock: ${summary?.out_of_stock_count ?? 0}`} />
          <StatusChip color="warning" label={`Low stock: ${summary?.low_stock_count ?? 0}`} />
        </Row>
        {items.length > 0 && (
          <AutoGrid component="ul" keepEmpty sx={{ m: 0, p: 0, px: 0.5, listStyle: 'none', rowGap: 1 }}>
            {items.slice(0, LISTED).map((product) => (
              <li key={product.id}>
                <Typography variant="body2">{productLabel(product)}</Typography>
                <Muted variant="caption">
                  Stock {product.qty_on_hand ?? 0} / threshold {product.low_stock_threshold ?? '-'}
                </Muted>
              </li>
            ))}
          </AutoGrid>
        )}
      </Card>
    )}
  </Loaded>
)
