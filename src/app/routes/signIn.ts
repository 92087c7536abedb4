/*
 * Declares the pages for signing in, registering and resetting a password; only the login page is
 * handed `setToken`, so that it can store a new session in the application's state.
 */
import { type RouteEntry, redirect, screen } from './entries'

/**
 * '/reset-password/temp' also fits the pattern with `:token`, but the literal path is more
 * specific, so 'temp' is not taken for a token.
 */
export const signInRoutes: RouteEntry[] = [
  screen(
    '/login',
    'LoginPage',
    () => import('@/sign_in/LoginPage'),
    ({ setToken }) => ({ setToken }),
  ),
  redirect('/signup', '/register'),
  screen('/register', 'RegisterPage', () => import('@/sign_in/RegisterPage')),
  screen('/forgot-password', 'ForgotPasswordPage', () => import('@/sign_in/ForgotPasswordPage')),
  screen('/reset-password', 'ResetPasswordPage', () => import('@/sign_in/ResetPasswordPage')),
  screen('/reset-password/:token', 'ResetPasswordPage', () => import('@/sign_in/ResetPasswordPage')),
  screen('/reset-password/temp', 'ResetPasswordPage', () => import('@/sign_in/ResetPasswordPage')),
]
