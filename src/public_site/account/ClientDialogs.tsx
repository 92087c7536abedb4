import { ClientForgotPasswordForm } from './ClientForgotPasswordForm'
import { ClientLoginForm } from './ClientLoginForm'
import { ClientRegisterForm } from './ClientRegisterForm'

export type ClientDialogName = 'login' | 'register' | 'forgot'

interface Props {
  /** Null while none is; what was typed stays for as long as the dialogs are mounted. */
  open: ClientDialogName | null
  onOpen: (dialog: ClientDialogName | null) => void
  companySlug: string
  onSignedIn: (token: string) => void
  /** The checkout's dialogs follow its look and ask for a new password once. */
  isCheckout?: boolean
}

/** The three ways into a client's account; one at a time. */
export const ClientDialogs = ({ open, onOpen, companySlug, onSignedIn, isCheckout }: Props) => {
  const close = () => onOpen(null)
  return (
    <>
      <ClientLoginForm
        open={open === 'login'}
        onClose={close}
        onLoginSuccess={onSignedIn}
        companySlug={companySlug}
        isCheckout={isCheckout}
      />
      <ClientRegisterForm
        open={open === 'register'}
        onClose={close}
        onRegisterSuccess={onSignedIn}
        onOpenLogin={() => onOpen('login')}
        onOpenForgot={() => onOpen('forgot')}
        companySlug={companySlug}
        isCheckout={isCheckout}
      />
      <ClientForgotPasswordForm
        open={open === 'forgot'}
        onClose={close}
        companySlug={companySlug}
        isPlain={isCheckout}
      />
    </>
  )
}
