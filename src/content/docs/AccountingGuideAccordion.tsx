/*
 * Shows one accounting guide as a panel that opens and closes, with its sections in columns and a
 * link at the end. It keeps no state: the parent says whether it is open, hears of each click, and
 * is told when the opening animation has ended. The ids built from the guide's own id tie header,
 * content and page anchor together.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Accordion from '@mui/material/Accordion'
import AccordionDetails from '@mui/material/AccordionDetails'
import AccordionSummary from '@mui/material/AccordionSummary'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { BulletList } from '@/marketing/shared/BulletList'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { cardTitleLook, hairline } from '@/marketing/shared/blocks/looks'
import { type DocsTexts, guideAnchor } from './docsTables'

interface Props {
  /**
   * The text type is borrowed from the Xero guide, so any other guide passed in must have the same
   * shape. `id` and `ctaHref` are added by the caller, as they are not translated text.
   */
  guide: DocsTexts['accountingGuides']['guides']['xero'] & { id: string; ctaHref: string }
  /**
   * The panel follows this value alone. A click changes nothing until the parent passes a new one.
   */
  expanded: boolean
  /**
   * Receives the state that the click asks for, not the current one: true when a closed panel is
   * clicked.
   */
  onChange: (isOpen: boolean) => void
  /**
   * Called when the transition has finished, not at the click. By then the panel has its full
   * height, and a guide that began closing at the same moment has collapsed, so a position
   * measured here is settled.
   */
  onOpened: () => void
}

/**
 * `hairline` is passed uncalled, and the theme is handed to it when the styles are resolved. The
 * scroll margin keeps a panel reached by its anchor clear of the top edge of the window.
 */
const panel = {
  px: { xs: 1, md: 1.5 },
  border: hairline,
  borderRadius: `${marketingTokens.radius.lg}px`,
  backgroundColor: 'background.paper',
  backgroundImage: 'none',
  boxShadow: 'none',
  scrollMarginTop: { xs: '96px', md: '140px' },
  '& .Mui-focusVisible': { borderRadius: `${marketingTokens.radius.md}px` },
}

/** The same for both guides, so that one has closed when the other has opened. */
const TRANSITION_MS = 200

/**
 * The summary is rendered inside a button, where block elements are not valid, which is why its
 * stack and texts are spans. In the content, `breakInside: 'avoid'` keeps a heading and its
 * bullets in the same column. React keys come from the section headings, so these must be distinct
 * within a guide.
 */
export function AccountingGuideAccordion({ guide, expanded, onChange, onOpened }: Props) {
  const { id, eyebrow, title, summary, sections, ctaLabel, ctaHref } = guide
  return (
    <Accordion
      id={guideAnchor(id)}
      expanded={expanded}
      onChange={(_event, isOpen) => onChange(isOpen)}
      disableGutters
      square
      slotProps={{ transition: { timeout: TRANSITION_MS, onEntered: onOpened } }}
      sx={panel}
    >
      <AccordionSummary id={`${id}-header`} aria-controls={`${id}-content`} expandIcon={<ExpandMore />}>
        <Stack component="span" sx={{ gap: 0.5, py: 1, textAlign: 'start' }}>
          <Typography variant="overline" color="primary" sx={{ lineHeight: 1.6 }}>
            {eyebrow}
          </Typography>
          <Typography component="span" sx={cardTitleLook}>
            {title}
          </Typography>
          <Typography component="span" variant="body2" sx={{ color: 'text.secondary' }}>
            {summary}
          </Typography>
        </Stack>
      </AccordionSummary>
      <AccordionDetails sx={{ pb: 3 }}>
        <Box sx={{ columnCount: { md: 2 }, columnGap: 6, mb: 1 }}>
          {sections.map(({ heading, items }) => (
            <Box key={heading} sx={{ pb: 2.5, breakInside: 'avoid' }}>
              <Typography component="h4" sx={{ mb: 0.5, fontWeight: 700 }}>
                {heading}
              </Typography>
              <BulletList items={items} />
            </Box>
          ))}
        </Box>
        <CtaButton cta={{ label: ctaLabel, to: ctaHref }} />
      </AccordionDetails>
    </Accordion>
  )
}
