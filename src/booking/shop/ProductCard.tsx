/*
 * Shows one product of a shop as a list item, with its picture, labels, price and stock, and
 * buttons for its details and for the basket. It keeps no state: the stock is worked out from the
 * product on each render, and clicks go to the parent through `onAdd` and `onEnlarge`. As its root
 * is an `li`, it belongs inside a list element.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { formatDollars } from '@/core/money/formatMoney'
import { safeMediaUrl } from '@/core/safety/links'
import type { Picture } from '../catalog/ServiceCard'
import type { PublicProduct } from '../shared/publicProduct'
import { StockBadge, StockChip } from './StockLabels'
import { stockOf } from './stock'

interface Props {
  product: PublicProduct
  /**
   * While this is null, a non-breaking space stands in for the price, so that the row keeps its
   * height and no amount appears without its currency.
   */
  currency: string | null
  /** The product's own page. */
  address: string
  /**
   * Not told which product it is for, so the parent binds that itself. The button is disabled once
   * the product is sold out.
   */
  onAdd: () => void
  /**
   * Called only when there is a usable picture, with the same address that the card shows.
   */
  onEnlarge: (picture: Picture) => void
}

export function ProductCard({ product, currency, address, onAdd, onEnlarge }: Props) {
  const { name, category, description, is_digital, images, price, tags } = product
  // One result feeds the badge on the picture, the chip beside the price and the disabled state of
  // the Add button, so the three cannot disagree.
  const stock = stockOf(product)
  // Only the first picture is used. With no pictures, or an address that `safeMediaUrl` gives
  // nothing for, the card shows "No image" and cannot be enlarged.
  const src = safeMediaUrl(images?.[0]?.url)
  // The text part grows and the price row has an automatic top margin, so price and buttons sit at
  // the bottom even when cards in a row differ in length. The picture has an empty `alt` because
  // the button around it already carries the label.
  return (
    <Card component="li" sx={{ display: 'flex', flexDirection: 'column', overflow: 'hidden' }}>
      <Box sx={{ position: 'relative', aspectRatio: '16 / 9', overflow: 'hidden', bgcolor: 'action.hover' }}>
        {src ? (
          <ButtonBase
            aria-label={`Enlarge the picture of ${name}`}
            onClick={() => onEnlarge({ src, alt: name || 'Preview' })}
            sx={{ position: 'absolute', inset: 0 }}
          >
            <Box component="img" src={src} alt="" loading="lazy" sx={pictureSx} />
          </ButtonBase>
        ) : (
          <Typography variant="body2" sx={{ display: 'grid', placeItems: 'center', height: '100%' }}>
            No image
          </Typography>
        )}
        <StockBadge stock={stock} />
      </Box>
      <Box sx={{ display: 'flex', flexDirection: 'column', flexGrow: 1, gap: 1.25, p: 2 }}>
        <Typography component="h2" sx={{ ...clamped(2), ...nameSx }}>
          {name}
        </Typography>
        {Boolean(category || is_digital || tags?.length) && (
          <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 0.75 }}>
            {category && <Chip size="small" color="primary" variant="outlined" label={category} />}
            {is_digital && <Chip size="small" variant="outlined" label="Digital" />}
            {tags?.slice(0, 4).map((tag) => (
              <Chip key={tag} size="small" variant="outlined" label={tag} />
            ))}
          </Box>
        )}
        <Typography variant="body2" sx={clamped(3)}>
          {description}
        </Typography>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1, mt: 'auto' }}>
          <Typography sx={{ fontSize: '1.2rem', fontWeight: 700, color: 'var(--page-link-color, inherit)' }}>
            {currency ? formatDollars(price, currency) : '\u00a0'}
          </Typography>
          <StockChip stock={stock} inStock={`${stock.left} in stock`} />
        </Box>
        <Box sx={{ display: 'flex', gap: 1 }}>
          <Button component={Link} to={address} aria-label={`Details of ${name}`} sx={{ flex: 1 }}>
            Details
          </Button>
          <Button
            variant="contained"
            aria-label={`Add ${name} to the basket`}
            disabled={stock.state === 'sold out'}
            onClick={onAdd}
            sx={{ flex: 1 }}
          >
            Add
          </Button>
        </Box>
      </Box>
    </Card>
  )
}

/**
 * Fills the 16:9 frame and crops what does not fit, so pictures of different shapes give frames of
 * equal shape.
 */
const pictureSx = { width: '100%', height: '100%', objectFit: 'cover', display: 'block' } as const

const nameSx = {
  fontSize: '1.15rem',
  fontWeight: 700,
  lineHeight: 1.25,
  color: 'var(--page-heading-color, inherit)',
} as const

/**
 * Cuts a text off after the given number of lines: 2 for the name, 3 for the description. The box
 * display, the orientation and the hidden overflow are all needed for the clamp to work;
 * `anywhere` lets a long word break instead of running out of the card.
 */
const clamped = (lines: number) =>
  ({
    display: '-webkit-box',
    WebkitLineClamp: lines,
    WebkitBoxOrient: 'vertical',
    overflow: 'hidden',
    overflowWrap: 'anywhere',
  }) as const
