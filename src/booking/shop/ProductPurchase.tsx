/*
 * Shows a product's name, price, description and labels, and a form that puts a chosen quantity
 * into the basket. The quantity is kept here as state and goes on submit to the function from
 * useAddToBasket, which changes the cart and tells the visitor the outcome. The stock is worked
 * out on each render, and a sold-out product disables the quantity field and the submit button
 * together. The link to the basket stays open either way.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { Link } from 'react-router'
import { formatDollars } from '@/core/money/formatMoney'
import { QuantityInput } from '../basket/QuantityInput'
import type { PublicProduct } from '../shared/publicProduct'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { StockChip } from './StockLabels'
import { stockOf } from './stock'
import { useAddToBasket } from './useAddToBasket'

interface Props {
  slug: string
  product: PublicProduct
  /**
   * Built by the caller from the present query, so that embed parameters survive the way to the
   * basket.
   */
  basketAddress: string
}

/** What a product is and costs, and the way into the basket. */
export function ProductPurchase({ slug, product, basketAddress }: Props) {
  const { name, description, price, sku, is_digital, tags } = product
  // While this is NaN, a submit adds nothing and shows no message.
  const [quantity, setQuantity] = useState(1)
  // Until a currency is known, the price line holds a no-break space, which keeps its height, so
  // the text below does not jump when the price appears.
  const currency = useTenantCurrency(slug)
  const add = useAddToBasket(slug)
  const stock = stockOf(product)
  // A product whose stock is not counted is never sold out here, even with zero on hand.
  const isSoldOut = stock.state === 'sold out'

  return (
    <Box sx={{ display: 'grid', alignContent: 'start', gap: 2, minWidth: 0 }}>
      <Typography variant="h4" component="h1" sx={{ fontWeight: 700, overflowWrap: 'anywhere' }}>
        {name}
      </Typography>
      <Typography sx={{ fontSize: '1.6rem', fontWeight: 700, color: 'var(--page-link-color, inherit)' }}>
        {currency ? formatDollars(price, currency) : '\u00a0'}
      </Typography>
      <Typography sx={{ whiteSpace: 'pre-line' }}>{description}</Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 0.75 }}>
        {sku && <Chip size="small" variant="outlined" label={`SKU ${sku}`} />}
        {is_digital && <Chip size="small" color="primary" variant="outlined" label="Digital product" />}
        {tags?.slice(0, 6).map((tag) => (
          <Chip key={tag} size="small" variant="outlined" label={tag} />
        ))}
      </Box>
      {isSoldOut && (
        <Typography sx={{ color: 'error.text', fontWeight: 600 }}>This item is currently out of stock.</Typography>
      )}
      <Box
        component="form"
        noValidate
        onSubmit={(event) => {
          // Without this the browser would send the form itself and load the page anew.
          event.preventDefault()
          // Enter in the quantity field comes through here as well as the button. The amount is
          // added to what the basket holds: two there and three here make five.
          if (!Number.isNaN(quantity)) add(product, quantity, () => `${name} added to basket`)
        }}
        sx={{ display: 'grid', gap: 2.5, mt: 1 }}
      >
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
          <QuantityInput
            label="Quantity"
            disabled={isSoldOut}
            value={quantity}
            onChange={setQuantity}
            sx={{ width: 110 }}
          />
          <StockChip stock={stock} inStock={`${stock.left} available`} />
        </Box>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
          <Button type="submit" variant="contained" size="large" disabled={isSoldOut}>
            Add to basket
          </Button>
          <Button variant="outlined" size="large" component={Link} to={basketAddress}>
            Go to basket
          </Button>
        </Box>
      </Box>
    </Box>
  )
}
