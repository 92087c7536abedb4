import { CacheProvider } from '@emotion/react'
import type { ReactNode } from 'react'
import { EnglishContext } from './currentLanguage'
import { plainCache } from './Mirrored'

/** Around what speaks English and runs left to right in every language: its readers have never chosen one. */
export const InEnglish = ({ children }: { children: ReactNode }) => (
  <EnglishContext value={true}>
    <CacheProvider value={plainCache}>{children}</CacheProvider>
  </EnglishContext>
)

/** Around a tool's own controls that stand in there, on what they work on. */
export const InChosenLanguage = ({ children }: { children: ReactNode }) => (
  <EnglishContext value={false}>{children}</EnglishContext>
)
