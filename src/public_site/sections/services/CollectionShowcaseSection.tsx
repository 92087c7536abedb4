/*
 * Draws a sliding row of tiles, a row of perks, a block of copy and a closing band with a button,
 * each one only if it has content. Stored values arrive as unknown, so they are first read into
 * tiles, perks and two flags, and those decide what is rendered. The first three parts share one
 * container under the section's heading, while the band has a panel and container of its own. The
 * movement of the tiles is left to SlidingRow, which gets its numbers already limited to a range.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { use } from 'react'
import { CoverPicture } from '../../kit/CoverPicture'
import { clampNumber } from '../../kit/clampNumber'
import { GivenText } from '../../kit/GivenText'
import { HtmlBlock } from '../../kit/HtmlBlock'
import { CardTitle, HeadingTagsContext } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { parseRecords } from '../../kit/lists'
import { buildImageCdnUrl } from '../../kit/pictures'
import { SectionContainer } from '../../kit/SectionContainer'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, headingColor } from '../parts/pageLook'
import { panel } from '../parts/panel'
import { tilesPerView } from '../parts/perView'
import { SectionHeader } from '../parts/SectionHeader'
import { SlidingRow } from '../parts/SlidingRow'
import { numberOr } from '../parts/stored'
import { ShowcasePerks } from './ShowcasePerks'
import { readTile, type ShowcaseTile } from './showcase'

interface Props {
  title?: unknown
  subtitle?: unknown
  items?: unknown
  perks?: unknown
  copyTitle?: unknown
  copyBody?: unknown
  ctaTitle?: unknown
  ctaSubtitle?: unknown
  ctaButtonText?: unknown
  ctaButtonLink?: unknown
  maxWidth?: unknown
  perView?: unknown
  showArrows?: unknown
  showDots?: unknown
  autoplay?: unknown
  intervalMs?: unknown
  imageMaxWidth?: unknown
}

/** Light below dark text and dark below light text, in a trace of its hue. */
const groundOf = (text: string) => `oklch(from ${text} clamp(0.28, (0.6 - l) * 999, 0.94) 0.03 h)`

/**
 * The picture is asked for at a width of 900 and shown no wider than imageWidth, in a square. The
 * tripled '&&&' raises the specificity of the link color above the button's own styles; with a
 * single class the variant's color could win.
 */
const Tile = ({ tile, imageWidth }: { tile: ShowcaseTile; imageWidth: number }) => (
  <Stack spacing={1} sx={{ alignItems: 'center', textAlign: 'center' }}>
    <CoverPicture
      src={buildImageCdnUrl(tile.image, { w: 900, fit: 'crop' })}
      alt={tile.alt}
      sx={{
        maxWidth: imageWidth,
        aspectRatio: '1',
        borderRadius: 3,
        border: '1px solid rgba(148,163,184,0.24)',
        boxShadow: '0 16px 32px rgba(15,23,42,0.12)',
      }}
    />
    {tile.title && <CardTitle sx={{ fontWeight: 700, color: headingColor }}>{tile.title}</CardTitle>}
    <LinkButton
      text={tile.linkText}
      link={tile.link}
      size="small"
      sx={{ fontWeight: 600, '&&&': { color: 'var(--page-link-color, inherit)' } }}
    />
  </Stack>
)

export function CollectionShowcaseSection(props: Props) {
  // The heading of the copy takes the tag that the context sets for cards, whereas the heading of
  // the band is fixed at h2.
  const { card: copyTag } = use(HeadingTagsContext)
  // These defaults stand in for undefined alone. A stored null passes through and later becomes
  // false, which turns off the movement or the arrows.
  const { autoplay = true, showArrows = true, showDots = false, maxWidth } = props
  // The link text cannot tell whether a tile is empty, because readTile fills it with 'Shop now'.
  // A title or a picture is therefore required, and an item with just a link is dropped.
  const tiles = parseRecords(props.items)
    .map(readTile)
    .filter(({ title, image }) => title || image)
  // An icon alone does not make a perk. The body serves where no subtitle is stored.
  const perks = parseRecords(props.perks)
    .map(({ icon, title, subtitle, body }) => ({
      icon: htmlToPlainText(icon),
      title: htmlToPlainText(title),
      subtitle: htmlToPlainText(subtitle || body),
    }))
    .filter(({ title, subtitle }) => title || subtitle)
  // Both flags look at the plain text, so markup without words, such as '<p> </p>', counts as
  // nothing.
  const hasCopy = [props.copyTitle, props.copyBody].some(htmlToPlainText)
  const hasBand = [props.ctaTitle, props.ctaSubtitle, props.ctaButtonText].some(htmlToPlainText)
  // The section's title and subtitle are missing from this test on purpose of the result: alone
  // they render nothing, but beside a band they do open the upper container.
  if (!tiles.length && !perks.length && !hasCopy && !hasBand) return null

  // An interval that is missing or 0 becomes 4200 ms, and others are held between 1500 and 12000,
  // so 100 gives 1500. Picture widths go from 180 to 420, with 260 when none is stored. The band's
  // ground is worked out from its text color: a lightness of 0.98 makes (0.6 - l) * 999 about
  // -380, which is clamped to the dark 0.28, while a lightness of 0.2 gives about 400 and ends at
  // the light 0.94.
  return (
    <>
      {(tiles.length > 0 || perks.length > 0 || hasCopy || Boolean(props.title || props.subtitle)) && (
        <SectionContainer maxWidth={maxWidth}>
          <Stack spacing={3} sx={{ alignItems: 'center', textAlign: 'center', '& > *': { width: '100%' } }}>
            <SectionHeader
              title={props.title}
              text={props.subtitle}
              align="center"
              textVariant="body1"
              sx={{ mb: 0 }}
            />
            {tiles.length > 0 && (
              <SlidingRow
                isCentered
                name={htmlToPlainText(props.title) || 'Collection'}
                tiles={tiles.map((tile, index) => (
                  <Tile
                    key={index}
                    tile={tile}
                    imageWidth={clampNumber(numberOr(props.imageMaxWidth, 260), 180, 420)}
                  />
                ))}
                perView={tilesPerView(props.perView, 4)}
                intervalMs={clampNumber(numberOr(props.intervalMs, 0) || 4200, 1500, 12_000)}
                isMoving={Boolean(autoplay)}
                hasArrows={Boolean(showArrows)}
                hasDots={Boolean(showDots)}
              />
            )}
            {perks.length > 0 && (
              <>
                <Box sx={{ maxWidth: 860, borderTop: 1, borderColor: 'divider' }} />
                <ShowcasePerks perks={perks} />
              </>
            )}
            {hasCopy && (
              <Box sx={{ maxWidth: 900, textAlign: 'left' }}>
                <GivenText
                  variant="h5"
                  component={copyTag}
                  sx={{ fontWeight: 800, mb: 1, textAlign: 'center', color: headingColor }}
                >
                  {props.copyTitle}
                </GivenText>
                <HtmlBlock html={String(props.copyBody ?? '')} sx={{ color: bodyColor }} />
              </Box>
            )}
          </Stack>
        </SectionContainer>
      )}
      {hasBand && (
        <Box
          sx={{
            ...panel,
            mt: { xs: 6, md: 8 },
            py: { xs: 5, md: 6 },
            background: `var(--page-secondary-bg, ${groundOf('var(--page-heading-color, #f8fafc)')})`,
            color: 'var(--page-heading-color, #f8fafc)',
          }}
        >
          <SectionContainer maxWidth={maxWidth}>
            <Stack
              direction={{ xs: 'column', md: 'row' }}
              spacing={3}
              sx={{ justifyContent: 'space-between', alignItems: { xs: 'flex-start', md: 'center' } }}
            >
              <Box>
                <GivenText variant="h4" component="h2" sx={{ fontWeight: 800, color: 'inherit' }}>
                  {props.ctaTitle}
                </GivenText>
                {htmlToPlainText(props.ctaSubtitle) && (
                  <HtmlBlock html={String(props.ctaSubtitle)} sx={{ opacity: 0.85 }} />
                )}
              </Box>
              <LinkButton
                text={props.ctaButtonText}
                link={props.ctaButtonLink}
                variant="contained"
                size="large"
                sx={{ flex: 'none' }}
              />
            </Stack>
          </SectionContainer>
        </Box>
      )}
    </>
  )
}
