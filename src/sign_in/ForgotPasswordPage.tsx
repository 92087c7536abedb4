/*
 * Shows the password recovery page: the shared form inside the account layout, with this page's
 * wording.
 */
import { useTenantSlug } from '@/core/session/tenantSlug'
import { AuthLayout } from './account_page/AuthLayout'
import { ForgotPasswordForm } from './shared/ForgotPasswordForm'

export function ForgotPasswordPage({ slugOverride }: { slugOverride?: string }) {
  // Resolved here and passed down, so the form works for the same site as the page, including when
  // a caller overrides the slug.
  const site = useTenantSlug(slugOverride)
  return (
    <AuthLayout
      eyebrow="Account recovery"
      title="Reset your password"
      subtitle="Enter the email address tied to your account and we will send you a reset link."
      heroTitle="Recover access without losing momentum."
      heroSubtitle="Korvanta keeps account recovery simple so your bookings, team access, and business operations stay moving."
    >
      <ForgotPasswordForm site={site} />
    </AuthLayout>
  )
}
