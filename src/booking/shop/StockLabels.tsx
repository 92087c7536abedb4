/*
 * Words a product's stock for the visitor in two forms, a badge over the picture and a chip beside
 * the controls, both from the state that stockOf found.
 */
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import { lowStockText, type Stock } from './stock'

/** Lies over a product's picture when there is something to say. */
export function StockBadge({ stock }: { stock: Stock }) {
  const isSoldOut = stock.state === 'sold out'
  // Plenty in stock and stock that is not counted both leave the picture bare.
  if (!isSoldOut && stock.state !== 'low') return null
  return (
    <Box
      component="span"
      sx={{
        position: 'absolute',
        insetInlineStart: 12,
        top: 12,
        px: 1.25,
        py: 0.25,
        borderRadius: 999,
        fontSize: '0.8rem',
        fontWeight: 700,
        color: '#fff',
        backgroundColor: isSoldOut ? '#334155' : '#9a3412',
        pointerEvents: 'none',
      }}
    >
      {isSoldOut ? 'Sold out' : lowStockText(stock)}
    </Box>
  )
}

/**
 * Has no entry for "not counted", so StockChip must return before it looks up a colour.
 */
const COLOURS = { 'sold out': 'default', low: 'warning', 'in stock': 'success' } as const

/** What is left of a product whose stock is counted. */
export function StockChip({ stock, inStock }: { stock: Stock; inStock: string }) {
  if (stock.state === 'not counted') return null
  // The caller words just the in-stock case: the purchase form's five left reads "5 available",
  // while two left reads "Only 2 left".
  const label = { 'sold out': 'Out of stock', low: lowStockText(stock), 'in stock': inStock }[stock.state]
  return <Chip size="small" variant="outlined" color={COLOURS[stock.state]} label={label} />
}
