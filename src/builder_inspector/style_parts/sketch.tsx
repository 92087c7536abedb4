import Box from '@mui/material/Box'
import type { CSSProperties, ReactNode } from 'react'

/**
 * The frame of a miniature drawing of a site, which runs left to right as the site does. It says nothing that the card around it
 * does not say in words.
 */
export const Sketch = ({ background, children }: { background?: string | null; children: ReactNode }) => (
  <Box
    dir="ltr"
    style={{ background: background ?? undefined }}
    sx={{
      overflow: 'hidden',
      border: '1px solid rgba(148,163,184,0.35)',
      borderRadius: '6px',
      boxShadow: '0 2px 6px rgba(15,23,42,0.08)',
    }}
  >
    {children}
  </Box>
)

/** A header or footer in a sketch. Its bars take its `color`. */
export const Strip = ({ children, ...style }: CSSProperties & { children?: ReactNode }) => (
  <div style={{ display: 'flex', alignItems: 'center', gap: 4, paddingInline: 8, ...style }}>{children}</div>
)

/** Stands for a logo, a line of text or a button. */
export const Bar = (style: CSSProperties) => (
  <div style={{ flexShrink: 0, height: 4, borderRadius: 999, background: 'currentColor', ...style }} />
)

export const LogoBar = () => <Bar width={26} height={6} opacity={0.8} marginInlineEnd="auto" />

export const MenuBars = ({ color }: { color?: string }) =>
  ['first', 'second', 'third'].map((item) => <Bar key={item} width={12} opacity={0.55} color={color} />)
