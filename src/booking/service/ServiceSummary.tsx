/*
 * Draws the card at the top of a service's page: picture, name, duration, price, description and
 * the button that leads to the free times. It keeps no state; the caller decides whether booking
 * is possible and what the button does.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { formatMoney } from '@/core/money/formatMoney'
import { firstPicture, type PublicService } from '../shared/publicService'

interface Props {
  service: PublicService
  /**
   * Must be known before rendering, because the price is formatted with it straight away.
   */
  currency: string
  /**
   * False disables the button but leaves it visible. The service page passes whether there is at
   * least one provider.
   */
  canBook: boolean
  onBook: () => void
}

/** What the service is, and the way to its free times. */
export function ServiceSummary({ service, currency, canBook, onBook }: Props) {
  // Missing values are handled differently: a duration of null shows as "— min" while 0 shows as
  // "0 min", whereas an empty description is replaced just like a missing one.
  const { name, description, duration, base_price, images } = service
  // Decides the layout as well. With a picture, wide screens get two columns in the ratio 5 to 6;
  // without one, the text takes a single column and no empty frame remains.
  const picture = firstPicture(images)
  return (
    <Card
      sx={{
        display: 'grid',
        gridTemplateColumns: { md: picture ? 'minmax(0, 5fr) minmax(0, 6fr)' : '1fr' },
        overflow: 'hidden',
        my: { xs: 1, md: 3 },
      }}
    >
      {picture && (
        <Box sx={{ position: 'relative', height: { xs: 210, md: 'auto' }, minHeight: { md: 380 } }}>
          <Box
            component="img"
            src={picture}
            alt=""
            sx={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
          />
        </Box>
      )}
      <Box sx={{ display: 'grid', gap: 2, alignContent: 'center', p: { xs: 2.5, md: 5 } }}>
        <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          {name}
        </Typography>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
          <Chip label={`Duration: ${duration ?? '—'} min`} />
          <Chip label={`Price: ${formatMoney(base_price, currency)}`} />
        </Box>
        <Typography sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>
          {description || 'No description available.'}
        </Typography>
        <Typography variant="body2">You’ll be able to add extras during checkout.</Typography>
        <Button
          variant="contained"
          size="large"
          disabled={!canBook}
          onClick={onBook}
          sx={{ justifySelf: { sm: 'start' }, py: 1.25, px: 3 }}
        >
          📅 Check Availability
        </Button>
      </Box>
    </Card>
  )
}
