/*
 * Draws one service as a list item with its picture, labels, description, length, price and
 * booking button. The card keeps no state: the texts come from the service record and the price
 * helpers, and each action is handed to the caller through a callback. Pointer, touch and focus
 * all report attention through the same callback, which lets the caller load the service's details
 * before the click.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { firstPicture, type PublicService } from '../shared/publicService'
import { durationText, priceText } from './priceTexts'

/**
 * What the caller needs to show a picture enlarged; src is filled, since the button that passes it
 * on exists only when there is a picture.
 */
export interface Picture {
  src: string
  alt: string
}

interface Props {
  service: PublicService
  /**
   * Handed on to the price text unchanged, also when it is null.
   */
  currency: string | null
  /**
   * Worked out by the caller, as the service record alone does not tell whether a package is on
   * offer for it.
   */
  hasPackage: boolean
  /**
   * Gets no argument, so the caller binds it to the service of this card.
   */
  onBook: () => void
  onEnlarge: (picture: Picture) => void
  /** The visitor's attention is on the card. */
  onAttention: () => void
}

/**
 * It renders an li and so belongs inside a list. Focus events bubble in React, so moving between
 * the card's buttons calls onAttention again; the callback must bear repeated calls.
 */
export function ServiceCard({ service, currency, hasPackage, onBook, onEnlarge, onAttention }: Props) {
  const { name, category, description, duration, base_price, images } = service
  // When this yields nothing, the picture and its button are left out and the card begins with the
  // name.
  const src = firstPicture(images)
  return (
    <Card
      component="li"
      onPointerEnter={onAttention}
      onTouchStart={onAttention}
      onFocus={onAttention}
      sx={{
        display: 'flex',
        flexDirection: 'column',
        overflow: 'hidden',
        transition: 'transform 0.2s',
        '&:hover': { transform: 'translateY(-3px)' },
        '&:hover img': { transform: 'scale(1.03)' },
        '@media (prefers-reduced-motion: reduce)': { '&, &:hover, &:hover img': { transform: 'none' } },
      }}
    >
      {src && (
        <ButtonBase
          aria-label={`Enlarge the picture of ${name}`}
          onClick={() => onEnlarge({ src, alt: name || 'Preview' })}
          sx={{ display: 'block', width: '100%', overflow: 'hidden' }}
        >
          <Box
            component="img"
            src={src}
            alt={name || 'Service'}
            loading="lazy"
            sx={{
              display: 'block',
              width: '100%',
              aspectRatio: '16 / 9',
              objectFit: 'cover',
              transition: 'transform 0.3s',
            }}
          />
        </ButtonBase>
      )}
      <Box sx={{ display: 'flex', flexDirection: 'column', flexGrow: 1, gap: 1.25, p: 2 }}>
        <Typography
          component="h2"
          sx={{ fontSize: '1.15rem', fontWeight: 700, lineHeight: 1.25, color: 'var(--page-heading-color, inherit)' }}
        >
          {name}
        </Typography>
        {(category || hasPackage) && (
          <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 0.75 }}>
            {category && <Chip size="small" variant="outlined" label={category} />}
            {hasPackage && <Chip size="small" color="primary" variant="outlined" label="Package available" />}
          </Box>
        )}
        <Typography
          variant="body2"
          sx={{
            display: '-webkit-box',
            WebkitLineClamp: 3,
            WebkitBoxOrient: 'vertical',
            overflow: 'hidden',
            overflowWrap: 'anywhere',
          }}
        >
          {description || 'No description available.'}
        </Typography>
        <Typography variant="body2" sx={{ mt: 'auto', fontWeight: 600, color: 'var(--page-link-color, inherit)' }}>
          <bdi>
            {durationText(duration)}
            {' \u00a0|\u00a0 '}
            {priceText(base_price, currency)}
          </bdi>
        </Typography>
        <Button fullWidth variant="contained" aria-label={`View & Book ${name}`} onClick={onBook}>
          View &amp; Book
        </Button>
      </Box>
    </Card>
  )
}
