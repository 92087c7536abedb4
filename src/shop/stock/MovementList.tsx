/*
 * Renders stock movements as a list with the signed change, the reason with an optional note, and
 * the time. It fetches nothing: the caller passes the rows and the text for an empty list. The
 * same component serves a single product's history and the list across products, where each row
 * also names its product.
 */
import Box from '@mui/material/Box'
import { humanizeCode } from '@/core/format'
import { localizedTime } from '@/core/i18n/localizedTime'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import { productLabel } from '../products/product'
import type { StockMovement } from './stockApi'

interface Props {
  movements: StockMovement[]
  emptyText: string
  /** For a list of several products. */
  namesProducts?: boolean
}

// Styled from the list, since a page has up to a hundred lines.
const listSx = {
  m: 0,
  p: 0,
  typography: 'body2',
  overflowWrap: 'anywhere',
  '& li': { display: 'grid', gridTemplateColumns: '48px 1fr auto', columnGap: 1.5, py: 1.25 },
  '& li + li': { borderTop: 1, borderColor: 'divider' },
  '& strong': { fontSize: '1rem', fontVariantNumeric: 'tabular-nums' },
  '& .gain': { color: 'success.text' },
  '& small': { display: 'block', color: 'text.secondary' },
}

/**
 * A change of 5 is shown as "+5" in the gain colour, while -3 and 0 are printed as they are. The
 * fixed text direction keeps the sign in front of the digits in right-to-left languages.
 */
export function MovementList({ movements, emptyText, namesProducts }: Props) {
  const { stock: texts } = useTexts(productListTexts)
  // Widened to string keys because a movement's reason is a plain string and may have no text
  // here.
  const reasons: Record<string, string> = texts.reasons
  if (!movements.length) return <EmptyState>{emptyText}</EmptyState>
  return (
    <Box component="ul" aria-label={texts.movements} sx={listSx}>
      {movements.map(({ id, qty_change, created_at, reason: code, note, product_name, product_sku }) => {
        // A code without a text is made readable by humanizeCode. Null and empty codes fall back
        // to the word "movement" there.
        const reason = reasons[code ?? ''] ?? humanizeCode(code || 'movement')
        return (
          <li key={id}>
            <strong dir="ltr" className={qty_change > 0 ? 'gain' : undefined}>
              {qty_change > 0 ? `+${qty_change}` : qty_change}
            </strong>
            <div>
              {namesProducts && <div>{productLabel({ name: product_name, sku: product_sku })}</div>}
              {namesProducts ? fill(texts.reasonIs, { reason }) : reason}
              {note && <small>{note}</small>}
            </div>
            <small>{created_at && localizedTime(created_at)}</small>
          </li>
        )
      })}
    </Box>
  )
}
