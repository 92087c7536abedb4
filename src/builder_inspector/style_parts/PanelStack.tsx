import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'

/** A panel's groups, with a line between each two. */
export const PanelStack = ({ children }: { children: ReactNode }) => (
  <Stack useFlexGap spacing={2.25} divider={<Divider />} sx={{ minWidth: 0 }}>
    {children}
  </Stack>
)

/** For what stays in view while a panel scrolls. Some palettes' paper is translucent, so the page's ground lies under it. */
export const stickySx = {
  position: 'sticky',
  zIndex: 2,
  bgcolor: 'background.default',
  backgroundImage: ({ palette }: { palette: { background: { paper: string } } }) =>
    `linear-gradient(${palette.background.paper}, ${palette.background.paper})`,
} as const

/** Keeps a control that gets the keyboard's focus from coming to rest behind a sticky bar of this height. */
export const clearOfSticky = (side: 'Top' | 'Bottom', height: number) => ({
  '& [role="group"] :is(input, button, [tabindex])': { [`scrollMargin${side}`]: `${height}px` },
})
