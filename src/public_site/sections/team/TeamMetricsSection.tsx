/*
 * Draws the figures of a team as info cards, by passing the header settings on and renaming each
 * record's label to title and its caption to text.
 */
import { parseRecords } from '../../kit/lists'
import { InfoCardsSection, type InfoCardsSettings } from './InfoCardsSection'

type Props = Pick<InfoCardsSettings, 'title' | 'subtitle' | 'titleAlign' | 'maxWidth'> & { items?: unknown }

export const TeamMetricsSection = ({ title, subtitle, titleAlign, maxWidth, items }: Props) => (
  <InfoCardsSection
    title={title}
    subtitle={subtitle}
    titleAlign={titleAlign}
    maxWidth={maxWidth}
    cards={parseRecords(items).map(({ value, label, caption }) => ({ value, title: label, text: caption }))}
  />
)
