/*
 * Sends the sign-in and password requests of the console, and stores the token that a login
 * returns.
 */
import { UserError } from '@/core/http/errorMessage'
import { adminToken, platformAdminApi } from '../shared/platformAdminApi'

export const LOGIN_FAILED = 'Login failed.'

export const adminAuthApi = {
  async logIn(credentials: { email: string; password: string }) {
    const { data } = await platformAdminApi.post<{ token?: string } | null>('/auth/login', credentials)
    // A successful reply can still have a null body or no token; throwing first keeps undefined
    // from being stored as the session.
    if (!data?.token) throw new UserError(LOGIN_FAILED)
    adminToken.set(data.token)
  },
  sendResetLink: (email: string) => platformAdminApi.post('/auth/forgot', { email }),
  resetPassword: (token: string, password: string) =>
    platformAdminApi.post('/auth/reset', { token, new_password: password }),
}
