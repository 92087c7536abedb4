/*
 * Lays out an icon and a title on one line, with any svg inside set to 20px.
 */
import type { ReactNode } from 'react'
import { Heading } from '@/core/ui/layout/Heading'

export const GuideHeading = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Heading variant="subtitle1" sx={{ display: 'flex', alignItems: 'center', gap: 1, '& svg': { fontSize: 20 } }}>
    {icon}
    {children}
  </Heading>
)
