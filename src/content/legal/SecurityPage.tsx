/*
 * Shows the security document in the shared legal page form.
 */
import { security } from './documents/security'
import { LegalPage } from './LegalPage'

export const SecurityPage = () => <LegalPage {...security} />
