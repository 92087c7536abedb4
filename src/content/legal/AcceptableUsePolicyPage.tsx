/*
 * Shows the acceptable use policy by passing its document to LegalPage.
 */
import { acceptableUsePolicy } from './documents/acceptableUsePolicy'
import { LegalPage } from './LegalPage'

export const AcceptableUsePolicyPage = () => <LegalPage {...acceptableUsePolicy} />
