import { useEffect } from 'react'

/** Keeps the site's chat assistant out of the way of a dialog. `source` names the dialog. */
export function useHiddenAssistant(source: 'service-booking-modal' | 'basket-checkout-modal') {
  useEffect(() => {
    const tell = (hidden: boolean) =>
      window.dispatchEvent(new CustomEvent('korvanta:chatbot-suppression', { detail: { source, hidden } }))
    tell(true)
    return () => void tell(false)
  }, [source])
}
