import { alpha, styled } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { brandColor } from './looks'

const Pill = styled('span')(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  gap: 6,
  width: 'fit-content',
  padding: '4px 12px',
  border: '1px solid color-mix(in srgb, currentColor 24%, transparent)',
  borderRadius: 16,
  backgroundColor: `var(--tag-ground, ${alpha(brandColor(theme), 0.08)})`,
  color: `var(--accent-text, ${theme.palette.primary.text})`,
  fontSize: '0.8125rem',
  fontWeight: 600,
  lineHeight: 1.5,
  '& svg': { fontSize: '1rem' },
}))

const capitals = { textTransform: 'uppercase', letterSpacing: '0.08em', fontSize: '0.75rem' } as const

interface Props {
  icon?: ReactNode
  upperCase?: boolean
  children: ReactNode
}

/** The chip of the product site. Unlike the kit's, it wraps where a phone has no room for its label. */
export const Tag = ({ icon, upperCase, children }: Props) => (
  <Pill sx={upperCase ? capitals : undefined}>
    {icon}
    {children}
  </Pill>
)
