import { render } from '@testing-library/react'
import { App } from '@/app/App'
import { beginVisit, type Visit, type VisitOptions } from './visit'

export type { TestBackend } from './visit'

/** Opens the real application at a path, with a fresh back end in the same process. */
export async function renderApp(path: string, options: VisitOptions = {}): Promise<Visit> {
  const visit = beginVisit(path, options)
  render(<App />)
  return visit
}
