/*
 * Draws the contact details of a site in one card and a map in another, side by side on wider
 * screens. The details are reduced to plain text before they are shown, and `tappable` makes links
 * of those that can be followed, such as a phone number.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { tappable } from '@/core/ui/tappable'
import { EmbeddedFrame } from '../../kit/EmbeddedFrame'
import { CardTitle } from '../../kit/headings'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'
import { mapAddress, mapOfPlace } from './mapAddress'

interface Props {
  title?: unknown
  intro?: unknown
  email?: unknown
  phone?: unknown
  address?: unknown
  mapEmbedUrl?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

export function ContactSection({ title, intro, email, phone, address, mapEmbedUrl, titleAlign, maxWidth }: Props) {
  // The keys are both the labels and the React keys, and their order is the order shown. Filtering
  // comes after the reduction to plain text, so a value of bare markup such as `<p></p>` leaves no
  // empty line.
  const lines = Object.entries({ Email: email, Phone: phone, Address: address })
    .map(([name, stored]) => ({ name, value: htmlToPlainText(stored) }))
    .filter(({ value }) => value)
  // The owner's map comes first, and the address is used only if `mapAddress` yields null or
  // undefined: "1 Main St" becomes a map with `q=1%20Main%20St`. If neither gives a map, the
  // second card says so instead of holding a frame.
  const map = mapAddress(mapEmbedUrl) ?? mapOfPlace(htmlToPlainText(address))
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={intro} align={textAlign(titleAlign)} variant="h5" />
      <Box
        sx={{ display: 'grid', gap: 3, gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' } }}
      >
        <Box sx={{ ...pageCard, p: 3, overflowWrap: 'anywhere' }}>
          <CardTitle variant="h6" sx={{ mb: 1, fontWeight: 800, color: headingColor }}>
            Contact us
          </CardTitle>
          {lines.map(({ name, value }) => (
            <Typography key={name} sx={{ mt: 0.75 }}>
              <strong>{name}:</strong> {tappable(value)}
            </Typography>
          ))}
        </Box>
        {map ? (
          <Box sx={{ ...pageCard, height: 260, overflow: 'hidden' }}>
            <EmbeddedFrame src={map} title="map" sx={{ height: '100%' }} />
          </Box>
        ) : (
          <Box sx={{ ...pageCard, p: 3 }}>
            <Typography sx={{ color: bodyColor }}>Map unavailable</Typography>
          </Box>
        )}
      </Box>
    </SectionContainer>
  )
}
