/*
 * Draws the footer: columns of links, then a closing row with the company's details, social
 * profiles and theme button. The links fold behind a button when the caller asks for it or the
 * window is narrow. The closing row folds along with them only in a narrow window; in a wide one
 * it stays in sight. The open state lives in `SiteFooter`, while the two parts below it merely
 * draw what they are given.
 */
import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import Instagram from '@mui/icons-material/Instagram'
import LinkedIn from '@mui/icons-material/LinkedIn'
import YouTube from '@mui/icons-material/YouTube'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Collapse from '@mui/material/Collapse'
import Container from '@mui/material/Container'
import IconButton from '@mui/material/IconButton'
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import type { Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import useMediaQuery from '@mui/material/useMediaQuery'
import { useId, useState } from 'react'
import { Link } from 'react-router'
import { footerTexts } from '@/core/i18n/resources/en/landing.footer'
import { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { useTexts } from '@/core/i18n/useTexts'
import { copyrightLine, postalAddress, socialProfiles } from './companyDetails'
import { footerLinkColumns, type LinkColumn } from './footerLinkColumns'
import { ThemeMenu } from './ThemeMenu'

/**
 * For links that leave the site: the opened page gets neither a handle on this window nor the
 * address it came from.
 */
const newTab = { target: '_blank', rel: 'noopener noreferrer' }

/**
 * The network's name serves as React key, tooltip and accessible name of an icon that has no text.
 */
const profiles = [
  { network: 'LinkedIn', href: socialProfiles.linkedIn, icon: LinkedIn },
  { network: 'Instagram', href: socialProfiles.instagram, icon: Instagram },
  { network: 'YouTube', href: socialProfiles.youTube, icon: YouTube },
]

/** Closes the pages of the marketing site and, on the web, the application's own, whose users seldom look for its links. */
export function SiteFooter({ hasFoldedLinks = false }: { hasFoldedLinks?: boolean }) {
  const texts = useTexts(footerTexts)
  const columns = footerLinkColumns(useTexts(landingNavTexts), texts)
  // `noSsr` makes the very first render use the real window width, so a wide window does not start
  // folded and then jump open.
  const isWide = useMediaQuery((theme: Theme) => theme.breakpoints.up('sm'), { noSsr: true })
  // Three cases follow. Wide and not folded: links and closing row are both shown, without a
  // button. Narrow: both sit behind the button. Wide with `hasFoldedLinks`: only the links fold,
  // and the closing row is drawn outside of `Collapse`.
  const isFolded = hasFoldedLinks || !isWide
  // Counts only while the footer is folded. It is kept when the window grows, so a window made
  // narrow again shows the links as the user left them.
  const [linksShown, setLinksShown] = useState(false)
  // Ties the button to the part it opens through `aria-controls`; a generated id cannot clash with
  // another on the page.
  const linksId = useId()

  // The bottom padding grows by `--assistant-room` and stays at 32px where that variable is not
  // set. `unmountOnExit` takes folded links out of the document, so neither the Tab key nor a
  // screen reader meets them.
  return (
    <Box
      component="footer"
      sx={{ mt: 10, pt: 4, pb: 'calc(32px + var(--assistant-room, 0px))', borderTop: 1, borderColor: 'divider' }}
    >
      <Container maxWidth={false} sx={{ maxWidth: 1280 }}>
        {isFolded && (
          <Box sx={{ textAlign: 'center' }}>
            <Button
              variant="outlined"
              size="small"
              aria-expanded={linksShown}
              aria-controls={linksId}
              endIcon={linksShown ? <ExpandLess /> : <ExpandMore />}
              onClick={() => setLinksShown(!linksShown)}
            >
              {linksShown ? texts.hideLinks : texts.showLinks}
            </Button>
          </Box>
        )}
        <Collapse id={linksId} in={!isFolded || linksShown} timeout="auto" unmountOnExit>
          <LinkColumns columns={columns} />
          {!(isWide && isFolded) && <ClosingRow />}
        </Collapse>
        {isWide && isFolded && <ClosingRow />}
      </Container>
    </Box>
  )
}

/**
 * From `md` on, four blocks stand side by side over two rows. Those at index 1, 2 and 3 span both
 * rows and index 0 takes only the first, so a block at index 4 lands in the second row beneath
 * index 0. Each title is both the React key and the name of its `nav`, so titles must differ.
 * External links get a plain anchor in a new tab, the others go through the router.
 */
const LinkColumns = ({ columns }: { columns: LinkColumn[] }) => (
  <Box
    sx={{
      display: 'grid',
      gap: 4,
      pt: 3,
      gridTemplateColumns: { sm: 'repeat(2, 1fr)', md: 'repeat(4, 1fr)' },
      gridTemplateRows: { md: 'auto 1fr' },
    }}
  >
    {columns.map(({ title, links }, index) => (
      // The second row begins right under the short first column, beside the long ones.
      <Box key={title} component="nav" aria-label={title} sx={{ gridRow: { md: index % 4 ? 'span 2' : 'auto' } }}>
        <Typography variant="body2" sx={{ fontWeight: 700, mb: 1 }}>
          {title}
        </Typography>
        <Box component="ul" sx={{ listStyle: 'none', m: 0, p: 0 }}>
          {links.map(({ label, to, external }) => (
            <li key={label}>
              <MuiLink
                {...(external ? { href: to, ...newTab } : { component: Link, to })}
                variant="body2"
                color="textSecondary"
                underline="hover"
                sx={{ display: 'inline-block', py: 0.5 }}
              >
                {label}
              </MuiLink>
            </li>
          ))}
        </Box>
      </Box>
    ))}
  </Box>
)

/**
 * `useTexts` is called while the array is built, outside of the `map` callback, so it runs exactly
 * once per render as hooks require.
 */
const ClosingRow = () => (
  <Stack
    direction={{ xs: 'column', sm: 'row' }}
    spacing={2}
    sx={{ mt: 6, justifyContent: 'space-between', alignItems: { sm: 'flex-end' } }}
  >
    <Box>
      <Typography sx={{ fontWeight: 700 }}>Korvanta</Typography>
      {[copyrightLine(useTexts(footerTexts).copyright), postalAddress].map((line) => (
        <Typography key={line} variant="body2" sx={{ color: 'text.secondary' }}>
          {line}
        </Typography>
      ))}
    </Box>
    <Stack direction="row">
      {profiles.map(({ network, href, icon: Icon }) => (
        <IconButton key={network} title={network} aria-label={network} href={href} {...newTab}>
          <Icon />
        </IconButton>
      ))}
      <ThemeMenu />
    </Stack>
  </Stack>
)
