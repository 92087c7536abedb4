/*
 * Shows logos one after another in a narrow card under a section title. Stored entries are
 * normalized and filtered first, then each becomes a finished slide, and AutoSlides gets the
 * slides together with the stored interval and dot settings. The card carries the colors, which a
 * logo without a picture inherits for its label.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { CoverPicture } from '../../kit/CoverPicture'
import { parseJsonArray } from '../../kit/lists'
import { type LogoItem, normalizeLogoItem } from '../../kit/logoItem'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { AutoSlides } from '../parts/AutoSlides'
import { capitals, headingColor, pageCard } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  followSiteTheme?: unknown
  title?: unknown
  caption?: unknown
  titleAlign?: unknown
  logos?: unknown
  intervalMs?: unknown
  showDots?: unknown
  maxWidth?: unknown
}

/**
 * The look for sections that do not follow the site's theme; its color reaches the label by
 * inheritance.
 */
const ownCard = {
  color: '#3a2616',
  background: 'rgba(255,255,255,0.6)',
  border: '1px solid #b87333',
  borderRadius: '18px',
  backdropFilter: 'blur(12px)',
}

export function LogoCarouselSection(props: Props) {
  const { followSiteTheme, title, caption, titleAlign, intervalMs, showDots, maxWidth } = props
  // Nulls have to go before the second filter, which takes the entries apart and would throw on
  // one. An entry with neither picture nor label is dropped because Logo would have nothing to
  // show for it.
  const logos = parseJsonArray(props.logos)
    .map(normalizeLogoItem)
    .filter((logo) => logo !== null)
    .filter(({ src, label }) => src || label)
  // Without logos the title goes too, so no heading stands over an empty place.
  if (!logos.length) return null

  // The site's theme is followed unless the setting is exactly false, so a missing value follows
  // it. The heading color comes after pageCard to win over any color in it.
  const card = followSiteTheme === false ? ownCard : { ...pageCard, color: headingColor }
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader
        title={title}
        text={caption}
        align={textAlign(titleAlign, 'center')}
        variant="h6"
        sx={{ mb: 2.5, '& :is(h1, h2)': capitals }}
      />
      <AutoSlides
        slides={logos.map((logo, position) => (
          <Box key={position} sx={{ ...card, display: 'grid', alignItems: 'center', p: 3 }}>
            <Logo logo={logo} />
          </Box>
        ))}
        intervalMs={intervalMs}
        showDots={showDots}
        dotLabel="Go to logo"
        sx={{ width: { xs: '100%', sm: 'fit-content' }, minWidth: { sm: 280 }, maxWidth: { sm: 320 }, mx: 'auto' }}
      />
    </SectionContainer>
  )
}

function Logo({ logo }: { logo: LogoItem }) {
  // An entry can pass the filter by its src and still get no usable address here, so the label's
  // look depends on this result and not on the stored value.
  const picture = safeMediaUrl(logo.src)
  const label = htmlToPlainText(logo.label)
  // A grid item does not shrink below its content by default; minWidth 0 lets a long name break
  // inside the card. The label is a small caption under a picture and takes heading size when it
  // stands alone.
  return (
    <Box sx={{ minWidth: 0, textAlign: 'center', overflowWrap: 'anywhere' }}>
      <CoverPicture src={picture} alt={label} sx={{ height: 56, objectFit: 'contain' }} />
      {label && (
        <Typography
          variant={picture ? 'caption' : 'h6'}
          component="p"
          sx={picture ? { ...capitals, mt: 1.5 } : { fontWeight: 800, color: 'inherit' }}
        >
          {label}
        </Typography>
      )}
    </Box>
  )
}
