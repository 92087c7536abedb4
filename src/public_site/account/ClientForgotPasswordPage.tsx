/*
 * Places the shared forgot-password form in a card on the tenant's public page, handing the same
 * slug to the page shell and to the form so that both refer to one tenant.
 */
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { ForgotPasswordForm } from '@/sign_in/shared/ForgotPasswordForm'
import { PublicPageShell } from '../shared/PublicPageShell'

export const ClientForgotPasswordPage = ({ slugOverride }: { slugOverride: string }) => (
  <PublicPageShell activeKey="__login" slugOverride={slugOverride} opensOffLine>
    <Card sx={{ maxWidth: 480, mx: 'auto', my: { xs: 3, md: 6 }, p: { xs: 2.5, sm: 4 }, display: 'grid', gap: 2 }}>
      <Typography variant="h5" component="h1" sx={{ fontWeight: 800 }}>
        Reset your password
      </Typography>
      <ForgotPasswordForm site={slugOverride} />
    </Card>
  </PublicPageShell>
)
