/*
 * Draws stored questions and answers as a column of accordions below a section header. Each
 * question is reduced to plain text for the clickable summary, while the answer goes to
 * `GivenText` as the body of the panel.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Accordion from '@mui/material/Accordion'
import AccordionDetails from '@mui/material/AccordionDetails'
import AccordionSummary from '@mui/material/AccordionSummary'
import Stack from '@mui/material/Stack'
import { use } from 'react'
import { GivenText } from '../kit/GivenText'
import { HeadingTagsContext } from '../kit/headings'
import { parseRecords } from '../kit/lists'
import { SectionContainer } from '../kit/SectionContainer'
import { textAlign } from '../kit/textAlign'
import { htmlToPlainText } from '../shared/richText'
import { bodyColor, headingColor, pageCard } from './pageLook'
import { SectionHeader } from './SectionHeader'

interface Props {
  title?: unknown
  titleAlign?: unknown
  /**
   * May be a list kept as JSON text, as the carousel slides in the page title's test are;
   * `parseRecords` turns it into records.
   */
  items?: unknown
  maxWidth?: unknown
}

/**
 * The items are keyed by position, as they carry no id. "&&" doubles the class so that the card's
 * look wins over the accordion's own styles, and hiding `::before` removes the line Material UI
 * draws between accordions.
 */
export function FaqSection({ title, titleAlign, items, maxWidth }: Props) {
  // The tag that wraps each question, so that the questions join the page's outline: in
  // `headingTags`, h2 below an h1 title and h3 below an h2.
  const { card: questionTag } = use(HeadingTagsContext)
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} align={textAlign(titleAlign, 'center')} />
      <Stack spacing={1.5}>
        {parseRecords(items).map(({ question, answer }, index) => (
          <Accordion
            key={index}
            disableGutters
            elevation={0}
            slotProps={{ heading: { component: questionTag } }}
            sx={{ '&&': pageCard, overflow: 'hidden', '&::before': { display: 'none' } }}
          >
            <AccordionSummary
              expandIcon={<ExpandMore />}
              sx={{ px: { xs: 2, md: 3 }, py: 0.5, fontWeight: 700, color: headingColor, overflowWrap: 'anywhere' }}
            >
              {htmlToPlainText(question)}
            </AccordionSummary>
            <AccordionDetails sx={{ px: { xs: 2, md: 3 }, pt: 0, pb: 2.5 }}>
              <GivenText component="div" sx={{ color: bodyColor }}>
                {answer}
              </GivenText>
            </AccordionDetails>
          </Accordion>
        ))}
      </Stack>
    </SectionContainer>
  )
}
