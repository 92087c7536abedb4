/*
 * Shows one line of the basket as a list item, with its price, a way to remove it and, for a
 * product, a field for the quantity. The line comes in as a prop and is not copied into state
 * here: removing it or changing its quantity goes to the cart store under the site's slug. What is
 * shown depends on isProductLine and isServiceLine, which also narrow the type before fields of
 * one kind are read.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { formatDollars } from '@/core/money/formatMoney'
import { safeMediaUrl } from '@/core/safety/links'
import { type CartLine, cartLineTotal, isProductLine, isServiceLine, type ProductLine } from './cartLine'
import { removeFromCart, updateCart } from './cartStore'
import { appointmentTime, lineTitle } from './lineTexts'
import { QuantityInput } from './QuantityInput'

interface Props {
  slug: string
  line: CartLine
  /**
   * While this is null, a no-break space stands in place of the price, so the row keeps its height
   * and no sum appears without a currency.
   */
  currency: string | null
  tell: (text: string) => void
}

export function BasketLine({ slug, line, currency, tell }: Props) {
  const title = lineTitle(line)
  // False for a service, and falsy when safeMediaUrl yields no address; the image is then left out
  // altogether.
  const picture = isProductLine(line) && safeMediaUrl(line.image)

  // The title also names the button, so several remove buttons on a page can be told apart by a
  // screen reader.
  function remove() {
    removeFromCart(slug, line.id)
    tell('Item removed')
  }

  return (
    <Card component="li" sx={{ display: 'flex', flexWrap: 'wrap', gap: 2, p: 2 }}>
      {picture && <Box component="img" src={picture} alt="" sx={pictureSx} />}
      <Box sx={{ flex: '1 1 200px', minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography component="h2" sx={{ fontSize: '1.1rem', fontWeight: 700 }}>
          {title}
        </Typography>
        {isProductLine(line) && <Typography variant="body2">{line.description}</Typography>}
        {isServiceLine(line) && (
          <Typography variant="body2" component="div">
            Service on {appointmentTime(line)}
            {line.artist_name && <div>With {line.artist_name}</div>}
            {line.addons.length > 0 && <div>Add-ons: {line.addons.map(({ name }) => name).join(', ')}</div>}
          </Typography>
        )}
      </Box>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5, marginInlineStart: 'auto' }}>
        <Box sx={{ display: 'grid', justifyItems: 'end', gap: 1 }}>
          <Typography sx={{ fontWeight: 700 }}>
            {currency ? formatDollars(cartLineTotal(line), currency) : '\u00a0'}
          </Typography>
          {isProductLine(line) ? (
            <Quantity slug={slug} line={line} />
          ) : (
            <Typography variant="caption">{(isServiceLine(line) && line.artist_name) || 'Service'}</Typography>
          )}
        </Box>
        <IconButton aria-label={`Remove ${title}`} onClick={remove}>
          <DeleteOutlined />
        </IconButton>
      </Box>
    </Card>
  )
}

/** The basket always holds a whole number; what is being typed may be none yet. */
function Quantity({ slug, line }: { slug: string; line: ProductLine }) {
  // Works on the lines the store hands over and replaces only the one with this id, so changes
  // made to other lines in the meantime are not overwritten. NaN must not get here, because it
  // would be stored as the quantity and spoil the line's total; onChange below stops it first.
  const change = (quantity: number) =>
    updateCart(slug, (lines) => lines.map((one) => (one.id === line.id ? { ...one, quantity } : one)))
  return (
    <QuantityInput
      label="Qty"
      size="small"
      value={line.quantity}
      onChange={(quantity) => Number.isNaN(quantity) || change(quantity)}
      slotProps={{ htmlInput: { 'aria-label': `Quantity of ${line.name}` } }}
      sx={{ width: 96 }}
    />
  )
}

/**
 * "as const" keeps "cover" a literal type, which the sx prop needs. The picture is cropped to a
 * square of 88 pixels, not stretched.
 */
const pictureSx = { width: 88, height: 88, objectFit: 'cover', borderRadius: 1.5 } as const
