/*
 * Shows the privacy policy by passing its document to LegalPage.
 */
import { privacyPolicy } from './documents/privacyPolicy'
import { LegalPage } from './LegalPage'

export const PrivacyPolicyPage = () => <LegalPage {...privacyPolicy} />
