/*
 * Shows the user agreement in the shared legal page form.
 */
import { userAgreement } from './documents/userAgreement'
import { LegalPage } from './LegalPage'

export const UserAgreementPage = () => <LegalPage {...userAgreement} />
