/*
 * Tells whether the visitor's system asks for less motion, following later changes.
 */
import useMediaQuery from '@mui/material/useMediaQuery'

export const usePrefersReducedMotion = (): boolean => useMediaQuery('(prefers-reduced-motion: reduce)')
