/*
 * Draws one business of the directory as a list item: a captioned picture, then its logo or
 * initial, industry, slug, tagline and a link to its site. `CompanyCard` hands company and preview
 * on to `SitePicture`, where `cardLook` settles image, accent and headline. The preview may arrive
 * later than the company, so the rest of the card does not depend on it.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import CircularProgress from '@mui/material/CircularProgress'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { memo } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { cardLook, type DirectoryCompany, type DirectoryPreview, industryLabel, sitePath } from './industryDirectory'

interface Props {
  company: DirectoryCompany
  /** Undefined while it loads; null when the site gave none. */
  preview: DirectoryPreview | null | undefined
}

/**
 * `memo` compares both props by reference, so a preview arriving for another company does not
 * redraw this card while its own objects stay the same. `Array.from` splits the name by code
 * point, so one that begins with an emoji does not yield half a surrogate pair as its initial.
 */
export const CompanyCard = memo(function CompanyCard({ company, preview }: Props) {
  const { slug, name, industry, tagline, logo_url } = company
  return (
    <Card component="li" variant="outlined" sx={{ display: 'flex', flexDirection: 'column', overflowWrap: 'anywhere' }}>
      <SitePicture company={company} preview={preview} />
      <Stack useFlexGap spacing={1.5} sx={{ p: 2.5, flex: 1 }}>
        <Row sx={{ flexWrap: 'nowrap', gap: 1.5 }}>
          <Avatar
            src={safeMediaUrl(logo_url) || undefined}
            alt=""
            sx={{
              width: 44,
              height: 44,
              color: 'primary.contrastText',
              '&.MuiAvatar-colorDefault': { bgcolor: 'primary.main' },
            }}
          >
            {Array.from(name?.trim() || '?')[0]?.toUpperCase()}
          </Avatar>
          <Row sx={{ gap: 0.5, minWidth: 0 }}>
            <Chip size="small" label={industryLabel(industry)} />
            <Chip size="small" variant="outlined" label={slug} />
          </Row>
        </Row>
        <Typography variant="h6" component="h2" sx={{ fontWeight: 700 }}>
          {name || slug}
        </Typography>
        <Muted sx={{ flex: 1 }}>{tagline || 'Book services, buy products, and manage appointments online.'}</Muted>
        <Button
          variant="contained"
          fullWidth
          aria-label={`View site of ${name || slug}`}
          {...inNewTab(`${sitePath(company)}?embed=0`)}
        >
          View site
        </Button>
      </Stack>
    </Card>
  )
})

/**
 * The hover rule looks at the layer's parent, so the picture grows by 1% while the pointer is
 * anywhere on the box, whose `overflow: 'clip'` cuts off what sticks out.
 */
const layerSx = {
  position: 'absolute',
  inset: 0,
  bgcolor: 'primary.main',
  backgroundSize: 'cover',
  backgroundPosition: 'center',
  transition: 'transform 180ms',
  '*:hover > &': { transform: 'scale(1.01)' },
}

/**
 * A `pt` of 3 is 24px on MUI's default scale, so the text begins where the gradient of
 * `UNDER_CAPTION` has reached its full shade.
 */
const captionSx = {
  position: 'absolute',
  insetInline: 0,
  bottom: 0,
  px: 2.5,
  pt: 3,
  pb: 1.5,
  color: '#fff',
  textShadow: '0 1px 6px rgba(0, 0, 0, 0.5)',
  '& p': { color: 'inherit' },
}

const OVER_PICTURE = 'linear-gradient(rgba(0, 0, 0, 0.35), rgba(0, 0, 0, 0.65))'
/** White letters need a ground of their own on gray, and on a pale accent. */
const UNDER_CAPTION = 'linear-gradient(transparent, rgba(0, 0, 0, 0.6) 24px)'

/**
 * An undefined preview shows the spinner on gray, null leaves the gray bare, and a loaded one adds
 * the layer in its accent colour, with or without an image. The caption stands in all three cases.
 */
function SitePicture({ company, preview }: Props) {
  const { image, accent, headline } = cardLook(company, preview)
  // CSS paints the first background on top, so the dark gradient has to precede the image. Without
  // an image this stays undefined, and the caption brings its own shade instead.
  const backgroundImage = preview && image ? `${OVER_PICTURE}, ${image}` : undefined
  return (
    <Box sx={{ position: 'relative', height: 180, bgcolor: 'action.selected', overflow: 'clip' }}>
      {preview === undefined && (
        <Row sx={{ justifyContent: 'center', pt: 4, typography: 'body2' }}>
          <CircularProgress size={16} aria-hidden />
          Loading preview…
        </Row>
      )}
      {preview && <Box data-site-picture sx={layerSx} style={{ backgroundImage, backgroundColor: accent }} />}
      <Box sx={captionSx} style={{ backgroundImage: backgroundImage ? undefined : UNDER_CAPTION }}>
        <Typography variant="caption" component="p">
          {industryLabel(company.industry)}
        </Typography>
        <Typography noWrap sx={{ fontWeight: 800 }}>
          {company.name}
        </Typography>
        <Typography noWrap variant="body2">
          {headline}
        </Typography>
      </Box>
    </Box>
  )
}
