/*
 * Shows a question as a button that folds its answer out and in. The question is reduced to plain
 * text, while the answer goes through GivenText and gets line spacing that depends on its content.
 * The button is wrapped in the tag that HeadingTagsContext names for cards, which lets the
 * question take its place among the page's headings; the wrapper's margin and font are reset so
 * that the tag does not change the look.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { use, useId, useState } from 'react'
import { GivenText } from '../../kit/GivenText'
import { HeadingTagsContext } from '../../kit/headings'
import { htmlToPlainText, lineSpacing } from '../../shared/richText'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'

/** A question that opens to show its answer. */
export function Question({ question, answer }: { question: unknown; answer: unknown }) {
  // Each question keeps its own state, so several can be open at once.
  const [isOpen, setOpen] = useState(false)
  // The id ties aria-controls to the answer and must differ between the questions on a page. The
  // answer stays in the document while closed, merely hidden, so the reference has a target in
  // both states.
  const answerId = useId()
  return (
    <Box sx={{ ...pageCard, overflow: 'hidden', overflowWrap: 'anywhere' }}>
      <Box component={use(HeadingTagsContext).card} sx={{ m: 0, font: 'inherit' }}>
        <ButtonBase
          aria-expanded={isOpen}
          aria-controls={answerId}
          onClick={() => setOpen(!isOpen)}
          sx={{
            display: 'flex',
            justifyContent: 'space-between',
            gap: 2,
            width: '100%',
            minHeight: 60,
            px: { xs: 2, md: 3 },
            py: 1.5,
            font: 'inherit',
            fontWeight: 700,
            textAlign: 'left',
            color: headingColor,
            '&.Mui-focusVisible': { outline: '2px solid currentColor', outlineOffset: -4 },
          }}
        >
          {htmlToPlainText(question)}
          <ExpandMore sx={{ transition: 'transform 0.15s', transform: isOpen ? 'rotate(180deg)' : undefined }} />
        </ButtonBase>
      </Box>
      <Box id={answerId} hidden={!isOpen} sx={{ px: { xs: 2, md: 3 }, pb: 2.5 }}>
        <GivenText component="div" sx={{ color: bodyColor, ...lineSpacing(answer) }}>
          {answer}
        </GivenText>
      </Box>
    </Box>
  )
}
