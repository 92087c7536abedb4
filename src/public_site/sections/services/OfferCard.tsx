/*
 * Draws one offer as a card in which two things can be clicked. The link sits in the title but
 * stretches over the whole card through its '::after', for which the card's relative position is
 * the frame. The picture, when it can be enlarged, is a button lifted above that layer, so a click
 * on it does not follow the link. Texts, facts, bullets and chips appear below in a column, each
 * only when there is something to show.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import CardContent from '@mui/material/CardContent'
import Typography from '@mui/material/Typography'
import { CoverPicture } from '../../kit/CoverPicture'
import { CardTitle } from '../../kit/headings'
import { buildImageCdnUrl } from '../../kit/pictures'
import { SiteLink } from '../../shared/SiteLink'
import { BulletList } from '../parts/BulletList'
import { bodyColor } from '../parts/pageLook'
import { OfferFacts, OfferPill } from './OfferFacts'
import type { Offer } from './offer'

interface Props {
  offer: Offer
  /** How much larger the picture gets under the pointer; without it the card stays still. */
  hoverScale: number | undefined
  /** Shows the picture large; without it a click on the picture is one on the card. */
  onEnlarge: (() => void) | undefined
}

export function OfferCard({ offer, hoverScale, onEnlarge }: Props) {
  const { name, description, image, alt, price, meta, bullets, chips, link } = offer
  // The class name ties the picture to the card's hover rule below, so the two must change
  // together. Boolean keeps a falsy stored value, such as 0, from being rendered as text.
  const picture = Boolean(image) && (
    <CoverPicture
      className="service-grid-image"
      src={buildImageCdnUrl(image, { w: 900, fit: 'crop' })}
      sx={{ height: 160, transition: 'transform 0.25s' }}
    />
  )

  // Without a hoverScale, neither the lift nor the zoom is added. The button's label leaves out
  // its ending when alt is empty: 'Enlarge the picture of Cut' becomes 'Enlarge the picture'. A
  // linked offer without a name still gets the title element, since the link lives there, and is
  // then announced by its description or as 'Read more'. The '& > div' rule centers the rows of
  // facts and chips, which are flex boxes that text-align does not move.
  return (
    <Card
      sx={{
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        transition: 'transform 0.2s, box-shadow 0.2s',
        ...(hoverScale && {
          '&:hover': { transform: 'translateY(-4px)', boxShadow: '0 18px 36px rgba(15,23,42,0.18)' },
          '&:hover .service-grid-image': { transform: `scale(${hoverScale})` },
        }),
      }}
    >
      {picture && onEnlarge ? (
        <ButtonBase
          aria-label={`Enlarge the picture${alt && ` of ${alt}`}`}
          onClick={onEnlarge}
          sx={{ display: 'block', width: '100%', zIndex: 1, overflow: 'hidden' }}
        >
          {picture}
        </ButtonBase>
      ) : (
        picture
      )}
      <CardContent
        sx={{
          flex: 1,
          display: 'flex',
          flexDirection: 'column',
          gap: 1.5,
          textAlign: 'center',
          '& > div': { justifyContent: 'center' },
        }}
      >
        {Boolean(name || link) && (
          <CardTitle sx={{ fontWeight: 700, mb: -1 }}>
            {link ? (
              // The link covers the card. It cannot hold it, because the picture is a button of its own.
              <Box
                component={SiteLink}
                to={link}
                aria-label={name ? undefined : description || 'Read more'}
                sx={{
                  color: 'inherit',
                  textDecoration: 'none',
                  outline: 'none',
                  '&::after': { content: '""', position: 'absolute', inset: 0 },
                  '&:focus-visible::after': { outline: '2px solid currentColor', outlineOffset: -4 },
                }}
              >
                {name}
              </Box>
            ) : (
              name
            )}
          </CardTitle>
        )}
        {description && (
          <Typography variant="body2" sx={{ color: bodyColor }}>
            {description}
          </Typography>
        )}
        <OfferFacts price={price} meta={meta} size="small" />
        <BulletList
          texts={bullets}
          marker={{ size: 6, top: '0.65em', color: 'primary.main', opacity: 0.8 }}
          sx={{ alignSelf: 'center', color: bodyColor, fontSize: '0.95rem' }}
        />
        {chips.length > 0 && (
          <Box sx={{ display: 'flex', flexWrap: 'wrap', columnGap: 0.75, rowGap: 1 }}>
            {chips.map((chip, index) => (
              <OfferPill key={index} text={chip} size="small" />
            ))}
          </Box>
        )}
      </CardContent>
    </Card>
  )
}
