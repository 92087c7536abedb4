import { useEffect } from 'react'

type Source = 'service-booking-modal' | 'basket-checkout-modal' | 'basket' | 'checkout'

/** Keeps the site's chat assistant out of the way. `source` names what asks for it. */
export function useHiddenAssistant(source: Source, isHidden = true) {
  useEffect(() => {
    if (!isHidden) return
    const tell = (hidden: boolean) =>
      window.dispatchEvent(new CustomEvent('korvanta:chatbot-suppression', { detail: { source, hidden } }))
    tell(true)
    return () => void tell(false)
  }, [source, isHidden])
}
