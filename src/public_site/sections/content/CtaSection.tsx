/*
 * Draws a card that calls the visitor to act: a title, a subtitle and one button. The alignment is
 * worked out once and handed to the card, the title and the subtitle, while the box around the
 * button inherits it from the card.
 */
import Box from '@mui/material/Box'
import { GivenText } from '../../kit/GivenText'
import { SectionTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'

interface Props {
  title?: unknown
  subtitle?: unknown
  buttonText?: unknown
  buttonLink?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

/**
 * The button depends on its text and not on its link. Text that is empty once its markup is
 * removed, such as "<b></b>", drops the button together with its spacing, even if buttonLink is
 * set.
 */
export function CtaSection({ title, subtitle, buttonText, buttonLink, titleAlign, maxWidth }: Props) {
  const align = textAlign(titleAlign, 'center')
  return (
    <SectionContainer maxWidth={maxWidth}>
      <Box sx={{ ...pageCard, p: { xs: 2, md: 3 }, py: { xs: 4, md: 5 }, textAlign: align, color: headingColor }}>
        <SectionTitle variant="h5" sx={{ fontWeight: 800, textWrap: 'balance', textAlign: align }}>
          {title}
        </SectionTitle>
        <GivenText variant="body2" sx={{ mt: 1, color: bodyColor, textAlign: align }}>
          {subtitle}
        </GivenText>
        {htmlToPlainText(buttonText) && (
          <Box sx={{ mt: 2.5 }}>
            <LinkButton text={buttonText} link={buttonLink} variant="contained" />
          </Box>
        )}
      </Box>
    </SectionContainer>
  )
}
