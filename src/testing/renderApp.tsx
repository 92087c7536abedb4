import { render } from '@testing-library/react'
import { App } from '@/app/App'
import { QuestionDialog } from '@/core/ui/OpenQuestion'
import { beginVisit, type Visit, type VisitOptions } from './visit'

export type { TestBackend } from './visit'

/** Opens the real application at a path, with a fresh back end in the same process. */
export async function renderApp(path: string, options: VisitOptions = {}): Promise<Visit> {
  const visit = beginVisit(path, options)
  // As on a page that has stood for a while.
  await QuestionDialog.preload()
  render(<App />)
  return visit
}
