/*
 * Shows stored figures with their labels in a grid of cards, between a heading and an optional
 * remark. Values and labels are reduced to plain text before they are drawn. The section's own
 * colors reach the heading alone; the cards and the remark keep the page's colors in either case.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { cssValue } from '@/core/safety/css'
import { GivenText } from '../../kit/GivenText'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { CardGrid } from '../parts/CardGrid'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  title?: unknown
  subtitle?: unknown
  titleAlign?: unknown
  items?: unknown
  disclaimer?: unknown
  followSiteTheme?: unknown
  titleColor?: unknown
  subtitleColor?: unknown
  maxWidth?: unknown
}

export function StatsSection(props: Props) {
  const { title, subtitle, titleAlign, items, disclaimer, followSiteTheme, titleColor, subtitleColor, maxWidth } = props
  // Records are not filtered by content, so one without a value or label still takes up a cell of
  // the grid.
  const figures = parseRecords(items)
  // A strict comparison, because a missing setting or null means that the site's colors apply.
  const hasOwnColors = followSiteTheme === false
  // When the site is followed, the title gets the page's heading color and the subtitle's color is
  // left undefined for SectionHeader to settle. Own colors pass through cssValue first. The grid
  // goes from one column to two and then four, and it is left out when there are no figures, while
  // the heading and the remark do not depend on it.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader
        title={title}
        text={subtitle}
        align={textAlign(titleAlign)}
        textVariant="body1"
        titleColor={hasOwnColors ? cssValue(titleColor) : headingColor}
        textColor={hasOwnColors ? cssValue(subtitleColor) : undefined}
      />
      {figures.length > 0 && (
        <Box sx={{ maxWidth: 1200, mx: 'auto' }}>
          <CardGrid columns={{ xs: 1, sm: 2, md: 4 }} gap={16}>
            {figures.map(({ value, label }, index) => (
              <Box
                key={index}
                sx={{
                  ...pageCard,
                  display: 'grid',
                  alignContent: 'center',
                  minHeight: 120,
                  p: 2.5,
                  textAlign: 'center',
                  overflowWrap: 'anywhere',
                }}
              >
                <Typography variant="h4" component="p" sx={{ fontWeight: 900, lineHeight: 1.2, color: headingColor }}>
                  {htmlToPlainText(value)}
                </Typography>
                <Typography variant="body2" sx={{ mt: 0.5, color: bodyColor }}>
                  {htmlToPlainText(label)}
                </Typography>
              </Box>
            ))}
          </CardGrid>
        </Box>
      )}
      <GivenText variant="caption" component="p" sx={{ mt: 2, color: bodyColor }}>
        {disclaimer}
      </GivenText>
    </SectionContainer>
  )
}
