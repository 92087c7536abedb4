/*
 * Passes stored values on as info cards, picking just icon, title and text so other stored fields
 * stay out.
 */
import { parseRecords } from '../../kit/lists'
import { InfoCardsSection, type InfoCardsSettings } from './InfoCardsSection'

export const CultureValuesSection = ({ items, ...settings }: InfoCardsSettings & { items?: unknown }) => (
  <InfoCardsSection {...settings} cards={parseRecords(items).map(({ icon, title, text }) => ({ icon, title, text }))} />
)
