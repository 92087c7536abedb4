/*
 * Shows the terms by passing their document to LegalPage.
 */
import { terms } from './documents/terms'
import { LegalPage } from './LegalPage'

export const TermsPage = () => <LegalPage {...terms} />
