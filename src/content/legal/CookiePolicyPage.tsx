/*
 * Shows the cookie policy, with its document's fields as LegalPage's props.
 */
import { cookiePolicy } from './documents/cookiePolicy'
import { LegalPage } from './LegalPage'

export const CookiePolicyPage = () => <LegalPage {...cookiePolicy} />
