import type { ReactNode } from 'react'

export interface Feature {
  /** An element or a short text, such as "01". */
  icon?: ReactNode
  title: string
  description: string | readonly string[]
}

export const twoDigits = (number: number) => String(number).padStart(2, '0')
