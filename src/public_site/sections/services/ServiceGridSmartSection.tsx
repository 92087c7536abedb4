/*
 * Draws a grid of simple cards from rows that a data source delivers, or from the typed items as
 * long as it has none to offer. The choice is made anew at each render, so fetched rows replace
 * the typed ones when they arrive. Rows are read straight from their fields.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { isRecord } from '@/core/isRecord'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { useDataSource } from '../../kit/useDataSource'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'
import { OfferFacts } from './OfferFacts'
import { OfferGrid } from './OfferGrid'

interface Props {
  title?: unknown
  subtitle?: unknown
  /** What is shown while there is nothing from the back end. */
  items?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  dataSource?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

/**
 * Turns 95 into '95', and null, 0 or false into an empty text, which OfferFacts then leaves out.
 * Markup is not removed, so tags would show as typed.
 */
const asText = (value: unknown) => String(value || '')

export function ServiceGridSmartSection(props: Props) {
  const { data } = useDataSource(props.dataSource)
  // An empty list from the source falls through to the typed items. The length is checked before
  // the rows are, so [null] still wins and yields no cards. With no list at all, rows is undefined
  // and the grid stays empty.
  const rows = [data, props.items].find((list) => Array.isArray(list) && list.length > 0) as unknown[] | undefined
  // Shared by the heading and the button, so both stand on the same side.
  const alignment = textAlign(props.titleAlign, 'center')

  return (
    <SectionContainer maxWidth={props.maxWidth}>
      <SectionHeader
        title={htmlToPlainText(props.title)}
        text={props.subtitle}
        align={alignment}
        textVariant="body1"
        titleColor={headingColor}
      />
      <OfferGrid gap={{ xs: 2, md: 3 }}>
        {rows?.filter(isRecord).map(({ name, title, description, price, meta }, index) => (
          <Box
            key={index}
            sx={{ ...pageCard, display: 'flex', flexDirection: 'column', gap: 1.5, p: 3, color: headingColor }}
          >
            <CardTitle variant="h6" sx={{ fontWeight: 700 }}>
              {asText(name || title)}
            </CardTitle>
            {Boolean(description) && (
              <Typography variant="body2" sx={{ color: bodyColor }}>
                {asText(description)}
              </Typography>
            )}
            <OfferFacts price={asText(price)} meta={asText(meta)} />
          </Box>
        ))}
      </OfferGrid>
      {htmlToPlainText(props.ctaText) && (
        <Box sx={{ mt: 4, textAlign: alignment }}>
          <LinkButton text={props.ctaText} link={props.ctaLink} variant="contained" />
        </Box>
      )}
    </SectionContainer>
  )
}
