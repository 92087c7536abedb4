/*
 * Lists the basket at the checkout, one card for each line, with a body chosen by the line's type.
 * Product and package cards keep no state: an edit to a package goes up as a whole new line,
 * change swaps it into the basket store, and the amounts follow from the lines that come back as
 * props. Services are edited in the same way through ServiceLineDetails. Removing goes straight to
 * the store by the line's id.
 */
import Add from '@mui/icons-material/Add'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Remove from '@mui/icons-material/Remove'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { formatMoney } from '@/core/money/formatMoney'
import type { CartLine, PackageLine, ProductLine } from '../basket/cartLine'
import { removeFromCart, updateCart } from '../basket/cartStore'
import { lineTitle } from '../basket/lineTexts'
import { creditTerms } from '../common/creditTerms'
import { Amount } from './Amount'
import { checkoutLineTotal } from './pricing'
import { ServiceLineDetails } from './ServiceLineDetails'
import type { PackageCredits } from './usePackageCredits'

interface Props {
  slug: string
  lines: CartLine[]
  currency: string
  tipsOffered: boolean
  /** Null for a guest, undefined while nobody knows who the client is. */
  credits: PackageCredits | null | undefined
}

/** What is being bought, line by line. */
export function CheckoutLines({ slug, lines, ...shared }: Props) {
  // Replaces by id within the lines the store holds at that moment, not within the rendered ones,
  // so a change made since the last render is not overwritten. A line that was removed meanwhile
  // matches nothing and stays removed.
  const change = (next: CartLine) =>
    updateCart(slug, (present) => present.map((line) => (line.id === next.id ? next : line)))

  return (
    <Box component="ul" sx={{ display: 'grid', gap: 2, m: 0, p: 0, listStyle: 'none' }}>
      {lines.map((line) => (
        <Card key={line.id} component="li" sx={{ position: 'relative', p: { xs: 2, sm: 2.5 } }}>
          {/* The amounts stand under each other, also under the button, which only the title makes room for. */}
          <Box sx={{ '& h2, & h2 + p': { pr: 4 } }}>
            {line.type === 'service' && <ServiceLineDetails line={line} onChange={change} {...shared} />}
            {line.type === 'product' && <ProductDetails line={line} currency={shared.currency} />}
            {line.type === 'package' && <PackageDetails line={line} currency={shared.currency} onChange={change} />}
          </Box>
          <IconButton
            aria-label={`Remove ${lineTitle(line)}`}
            onClick={() => removeFromCart(slug, line.id)}
            sx={{ position: 'absolute', top: { xs: 8, sm: 12 }, right: { xs: 8, sm: 12 } }}
          >
            <DeleteOutlined />
          </IconButton>
        </Card>
      ))}
    </Box>
  )
}

/**
 * The h2 is more than a style: the card finds it by its tag, and the paragraph right after it, to
 * keep room for the remove button.
 */
const Title = ({ children }: { children: string }) => (
  <Typography component="h2" sx={{ fontSize: '1.1rem', fontWeight: 700, overflowWrap: 'anywhere' }}>
    {children}
  </Typography>
)

/**
 * The blank at the end of the label parts it from the amount when the row is read as plain text,
 * where the gap of the layout does not exist.
 */
const LineTotal = ({ line, currency }: { line: CartLine; currency: string }) => (
  <Amount label="Line total " sx={{ mt: 1, fontWeight: 600 }}>
    {formatMoney(checkoutLineTotal(line), currency)}
  </Amount>
)

/**
 * There is no onChange here: at the checkout a product's quantity can be read but not altered, and
 * the line can only be removed as a whole.
 */
const ProductDetails = ({ line, currency }: { line: ProductLine; currency: string }) => (
  <>
    <Title>{line.name}</Title>
    <Typography variant="body2">Quantity: {line.quantity}</Typography>
    <Typography variant="body2">Unit price {formatMoney(line.price, currency)}</Typography>
    <LineTotal line={line} currency={currency} />
  </>
)

interface PackageProps {
  line: PackageLine
  currency: string
  onChange: (line: PackageLine) => void
}

/**
 * The quantity cannot fall below 1 here, since the decrease button is disabled at 1; giving up the
 * package is left to the card's remove button. No upper limit is set.
 */
function PackageDetails({ line, currency, onChange }: PackageProps) {
  const { service_name, session_qty, quantity } = line
  // Passes on a copy with the same id, by which change finds the line to replace; the line from
  // the basket is not altered in place.
  const setQuantity = (next: number) => onChange({ ...line, quantity: next })
  return (
    <>
      <Title>{lineTitle(line)}</Title>
      {service_name && <Typography variant="body2">For {service_name}</Typography>}
      {session_qty > 0 && <Typography variant="body2">{session_qty} sessions</Typography>}
      <Box role="group" aria-label="Quantity" sx={{ display: 'flex', alignItems: 'center', gap: 1, my: 1 }}>
        <Typography variant="body2">Quantity</Typography>
        <IconButton
          size="small"
          aria-label="Decrease package quantity"
          disabled={quantity <= 1}
          onClick={() => setQuantity(quantity - 1)}
        >
          <Remove fontSize="small" />
        </IconButton>
        <Typography sx={{ minWidth: 24, textAlign: 'center' }}>{quantity}</Typography>
        <IconButton size="small" aria-label="Increase package quantity" onClick={() => setQuantity(quantity + 1)}>
          <Add fontSize="small" />
        </IconButton>
      </Box>
      <LineTotal line={line} currency={currency} />
      <Typography variant="body2">{creditTerms(line)}</Typography>
      {quantity > 1 && <Typography variant="body2">Quantity {quantity}</Typography>}
    </>
  )
}
