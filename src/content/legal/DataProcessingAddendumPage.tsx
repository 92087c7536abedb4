/*
 * Shows the data processing addendum's summary through the shared LegalPage.
 */
import { dataProcessingAddendum } from './documents/dataProcessingAddendum'
import { LegalPage } from './LegalPage'

export const DataProcessingAddendumPage = () => <LegalPage {...dataProcessingAddendum} />
