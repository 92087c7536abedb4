/*
 * Passes stored steps on as info cards, with the description as the text and meta as the note.
 */
import { parseRecords } from '../../kit/lists'
import { InfoCardsSection, type InfoCardsSettings } from './InfoCardsSection'

export const ProcessStepsSection = ({ steps, ...settings }: InfoCardsSettings & { steps?: unknown }) => (
  <InfoCardsSection
    {...settings}
    cards={parseRecords(steps).map(({ title, description, meta }) => ({ title, text: description, note: meta }))}
  />
)
