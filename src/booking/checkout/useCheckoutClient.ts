import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { goOnAsGuest, sessionToken, storeClientToken, storeSession } from '@/core/session/storedSession'

/** Who is signed in, as the checkout addresses them. */
export interface CheckoutClient {
  id?: number | null
  email: string
  name: string
  phone: string
}

interface WhoAmI {
  id?: number | null
  email?: string | null
  full_name?: string | null
  first_name?: string | null
  last_name?: string | null
  phone?: string | null
}

async function loadClient(): Promise<CheckoutClient | null> {
  const me = await bodyOf(apiClient.get<WhoAmI | null>('/me'))
  if (!me?.email) return null
  const name = me.full_name || [me.first_name, me.last_name].filter(Boolean).join(' ')
  return { id: me.id, email: me.email, name, phone: me.phone ?? '' }
}

/** The signed-in client: null for a guest, undefined while nobody knows. */
export function useCheckoutClient(slug: string) {
  const [token, setToken] = useState(() => sessionToken())
  const me = useQuery({ queryKey: ['checkout-client', token], queryFn: loadClient, enabled: Boolean(token) })
  return {
    client: token && !me.isError ? me.data : null,
    /** False when the browser does not let the site keep the session. */
    signIn(newToken: string): boolean {
      const isKept = storeSession({ token: newToken, role: 'client', site: slug })
      if (isKept) storeClientToken(newToken)
      setToken(isKept ? newToken : '')
      return isKept
    },
    endSession() {
      goOnAsGuest()
      setToken('')
    },
  }
}
