/*
 * Sets chips side by side with a small gap, in a row that may shrink below their width.
 */
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'

export const ChipRow = ({ children }: { children: ReactNode }) => <Row sx={{ gap: 0.75, minWidth: 0 }}>{children}</Row>
