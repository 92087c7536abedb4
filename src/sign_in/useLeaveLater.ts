import { useEffect } from 'react'
import { useNavigate } from 'react-router'

/** Opens a path once there is one, after the user has had time to read what was done. */
export function useLeaveLater(path: string, delay: number) {
  const navigate = useNavigate()
  useEffect(() => {
    if (!path) return
    const timer = setTimeout(() => navigate(path), delay)
    return () => clearTimeout(timer)
  }, [path, delay, navigate])
}
