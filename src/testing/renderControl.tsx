import { type Theme, ThemeProvider } from '@mui/material/styles'
import { QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react'
import { type ReactElement, type ReactNode, Suspense } from 'react'
import { BrowserRouter } from 'react-router'
import { createQueryClient } from '@/core/http/queryClient'
import { themesByName } from '@/core/theme/themes'
import { Notifications } from '@/core/ui/Notifications'
import { QuestionDialog } from '@/core/ui/OpenQuestion'
import { beginVisit, type VisitOptions } from './visit'

interface Options extends VisitOptions {
  /** The address that the component finds itself at. */
  path?: string
  /** One of `themesByName`. */
  theme?: Theme
}

/** Draws a component that has no route of its own, amid all that a screen takes for granted. */
export async function renderControl(
  element: ReactElement,
  { path = '/', theme = themesByName.cool, ...options }: Options = {},
) {
  const visit = beginVisit(path, options)
  await QuestionDialog.preload()
  const queryClient = createQueryClient()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider theme={theme}>
      <QueryClientProvider client={queryClient}>
        <BrowserRouter>
          <Suspense>{children}</Suspense>
          <Notifications />
        </BrowserRouter>
      </QueryClientProvider>
    </ThemeProvider>
  )
  const { container, rerender, unmount } = render(element, { wrapper })
  return { ...visit, queryClient, container, rerender, unmount }
}
