/*
 * Shows stored offers as a grid of cards, with a heading above, an optional button below and a
 * lightbox for the pictures. The cards and the lightbox share one piece of state, the position of
 * the open picture, which is null while the lightbox is closed. A card sets it, and the lightbox
 * changes it from then on.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { cssValue } from '@/core/safety/css'
import { Lightbox } from '../../kit/Lightbox'
import { LinkButton } from '../../kit/LinkButton'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { LargePicture } from '../parts/LargePicture'
import { headingColor } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'
import { numberOr } from '../parts/stored'
import { OfferCard } from './OfferCard'
import { OfferGrid } from './OfferGrid'
import { readOffer } from './offer'

interface Props {
  title?: unknown
  subtitle?: unknown
  items?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
  titleColor?: unknown
  subtitleColor?: unknown
  hoverLift?: unknown
  imageHoverScale?: unknown
  lightboxEnabled?: unknown
  followSiteTheme?: unknown
}

export function ServiceGridSection(props: Props) {
  const offers = parseRecords(props.items).map(readOffer)
  // Holds the same objects as offers, which is what lets indexOf find an offer here. The positions
  // differ: with pictures on the first and third of three offers, the third has position 1.
  const pictured = offers.filter(({ image }) => image)
  const [open, setOpen] = useState<number | null>(null)
  // Only a stored false brings in the section's own colors; a missing value or null follows the
  // site.
  const followsSite = props.followSiteTheme !== false
  const scale = numberOr(props.imageHoverScale, 0)
  // Zero, a negative number or no number at all gives the default zoom of 1.04.
  const hoverScale = scale > 0 ? scale : 1.04

  return (
    <SectionContainer maxWidth={props.maxWidth}>
      <SectionHeader
        title={props.title}
        text={props.subtitle}
        align={textAlign(props.titleAlign, 'center')}
        textVariant="body1"
        titleColor={followsSite ? headingColor : cssValue(props.titleColor)}
        textColor={followsSite ? undefined : (cssValue(props.subtitleColor) ?? 'text.secondary')}
      />
      <OfferGrid gap={{ xs: 2, md: 2 }}>
        {offers.map((offer, index) => (
          <OfferCard
            key={index}
            offer={offer}
            hoverScale={props.hoverLift ? hoverScale : undefined}
            onEnlarge={props.lightboxEnabled === false ? undefined : () => setOpen(pictured.indexOf(offer))}
          />
        ))}
      </OfferGrid>
      {htmlToPlainText(props.ctaText) && (
        <Box sx={{ mt: 3, textAlign: 'center' }}>
          <LinkButton text={props.ctaText} link={props.ctaLink} variant="contained" />
        </Box>
      )}
      <Lightbox index={open} count={pictured.length} onChange={setOpen} closesOnBackdrop={false}>
        <LargePicture picture={pictured[open ?? 0]} sx={{ borderRadius: 2, borderColor: 'rgba(255,255,255,0.2)' }} />
      </Lightbox>
    </SectionContainer>
  )
}
