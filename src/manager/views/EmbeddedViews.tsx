/*
 * Shows a fixed run of views as folded sections: the website pages, the team activity, then the
 * recruiting views. The workspace context supplies both the views and the keys that decide which
 * of them stay, so a user allowed none of these sees nothing here.
 */
import { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import { useTexts } from '@/core/i18n/useTexts'
import { HostedScreen } from '@/core/ui/hosted'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { useManagerWorkspace } from '../shared/managerViews'
import { type NamedView, recruitingViews } from './recruitingViews'

const teamActivity: NamedView = ['team-activity', 'Team Activity Overview']

/** Other views, folded away under the landing and the overview: those that the user may open. */
export function EmbeddedViews() {
  const { views, allowedViewKeys } = useManagerWorkspace()
  // This title comes from a hook, so the pair has to be built during rendering, unlike the
  // constant above.
  const website: NamedView = ['website-pages', useTexts(managerMenuTexts).websitePages]
  return [website, teamActivity, ...recruitingViews]
    .filter(([key]) => allowedViewKeys.includes(key))
    .map(([key, title]) => (
      <FoldedSection key={key} title={title}>
        <HostedScreen of={views[key]} />
      </FoldedSection>
    ))
}
