/*
 * Measures the website manager and the site overview with a page of 40 sections. A letter is typed
 * once in the editor of an opened page and once in the domain field, while the overview is only
 * shown.
 */
import type { BenchCase } from '../scripts/benchCase'

export const cases: BenchCase[] = [
  {
    name: 'the website manager, editing a page of 40 sections as JSON',
    path: '/manager/website',
    shows: (page) => page.locator('[aria-label="Edit Home"]'),
    interactions: {
      'open the page': async (page) => {
        await page.locator('[aria-label="Edit Home"]').click()
        // The next step sends its key to whatever has the focus, so the editor must be open by
        // then.
        await page.getByText('Edit Page').waitFor()
      },
      'type a letter': (page) => page.keyboard.press('Q'),
    },
  },
  {
    name: 'the website manager, typing a domain',
    path: '/manager/website',
    shows: (page) => page.locator('[aria-label="Setup progress"]'),
    interactions: {
      'type a letter': (page) => page.locator('[aria-label="Custom Domain"] input').first().press('q'),
    },
  },
  {
    name: 'the site overview on a page of 40 sections',
    path: '/manager/website/inline',
    shows: (page) => page.locator('[data-site-preview] section').first(),
  },
]
