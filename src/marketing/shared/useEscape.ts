import { useEffect, useEffectEvent } from 'react'

/** Listens for the Escape key on the whole page while something is open. */
export function useEscape(isOpen: boolean, onEscape: () => void) {
  const handle = useEffectEvent(onEscape)
  useEffect(() => {
    if (!isOpen) return
    const listen = ({ key }: KeyboardEvent) => key === 'Escape' && handle()
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [isOpen])
}
