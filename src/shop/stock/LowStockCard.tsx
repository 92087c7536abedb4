/*
 * Shows a card with the low-stock counts as chips and the first few affected products beneath. One
 * query supplies both, and the loading wrapper renders the card from its answer. The chips read
 * the summary and the list reads the items, so the two need not agree in number.
 */
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { productLabel } from '../products/product'
import { lowStockQuery } from './stockApi'

/**
 * The query asks for up to 10 products, of which the first 5 are shown. With a count of 12 the
 * chip still says 12 above five lines.
 */
const LISTED = 5

/**
 * A missing summary or count falls back to 0, and with no items the list is left out while the
 * chips stay. A product without a quantity shows 0, but one without a threshold shows a dash,
 * since 0 would read as a real limit.
 */
export function LowStockCard() {
  const { stock: texts } = useTexts(productListTexts)
  const alerts = useQuery(lowStockQuery)
  return (
    <Loaded query={alerts} what={texts.whatAlerts} failureText={texts.alertsFailed} rows={1} words="fixed">
      {({ summary: { count = 0, out_of_stock_count: out = 0, low_stock_count: low = 0 } = {}, items }) => (
        <Card variant="outlined" sx={{ p: 1.5, display: 'grid', gap: 1.5 }}>
          <Row>
            <StatusChip color={ifAny(count, 'warning')} label={fill(texts.alerts, { count })} />
            <StatusChip color={ifAny(out, 'error')} label={fill(texts.out, { count: out })} />
            <StatusChip color={ifAny(low, 'warning')} label={fill(texts.low, { count: low })} />
          </Row>
          {items.length > 0 && (
            <AutoGrid component="ul" keepEmpty sx={{ m: 0, p: 0, px: 0.5, listStyle: 'none', rowGap: 1 }}>
              {items.slice(0, LISTED).map((product) => (
                <li key={product.id}>
                  <Typography variant="body2">{productLabel(product)}</Typography>
                  <Muted variant="caption">
                    {fill(texts.level, {
                      stock: product.qty_on_hand ?? 0,
                      threshold: product.low_stock_threshold ?? '-',
                    })}
                  </Muted>
                </li>
              ))}
            </AutoGrid>
          )}
        </Card>
      )}
    </Loaded>
  )
}
