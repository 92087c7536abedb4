/*
 * Requests behind the sales rep's sign-in pages: login, password reset and the agreement. A login
 * stores its token in `repToken` and answers with a path, so the page needs to know nothing of
 * tokens. The agreement is loaded through `agreementQuery`, and its `version` is what
 * `acceptAgreement` sends back.
 */
import { queryOptions } from '@tanstack/react-query'
import { UserError } from '@/core/http/errorMessage'
import { fieldsOf } from '../../common/answers'
import { REP_AGREEMENT_PATH, REP_HOME_PATH, repToken, salesRepApi } from '../salesRepApi'

export const LOGIN_FAILED = 'Invalid login. Please try again.'

export interface SalesRepAgreement {
  title: string
  content_markdown: string
  /** Sent back as it came: a rep accepts exactly the text that was shown. */
  version: string | number
}

export const repAuthApi = {
  /** Stores the session, and answers where the rep goes next. */
  async logIn(credentials: { email: string; password: string }) {
    const answer = salesRepApi.post('/auth/login', credentials)
    const { token, agreement_required } = await fieldsOf<{ token: string; agreement_required: boolean }>(answer)
    // An answer without a token counts as a failed login. The check comes before `repToken.set`,
    // so no blank session is stored.
    if (!token) throw new UserError(LOGIN_FAILED)
    repToken.set(token)
    // The token is stored by now even if the agreement is still to be accepted.
    return agreement_required ? REP_AGREEMENT_PATH : REP_HOME_PATH
  },
  sendResetLink: (email: string) => salesRepApi.post('/auth/forgot', { email }),
  resetPassword: (token: string, password: string) => salesRepApi.post('/auth/reset', { token, password }),
  acceptAgreement: (version: SalesRepAgreement['version']) => salesRepApi.post('/agreement/accept', { version }),
}

export const agreementQuery = queryOptions({
  queryKey: ['sales-rep', 'agreement'],
  queryFn: () => fieldsOf<SalesRepAgreement>(salesRepApi.get('/agreement')),
})
