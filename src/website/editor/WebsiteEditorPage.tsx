/*
 * Lays out the website editor: a company field on top, below it the cards for theme, checkpoints,
 * domain, navigation and pages, and links to the other tools. The field yields a company id and
 * whether its text is valid; useEditedSite turns these into one `site` object that the cards
 * share, with its data and its lock. What the user has typed lives inside the cards, so their
 * React keys decide when it is dropped.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Link } from 'react-router'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { mayLeavePage } from '@/core/ui/leaveQuestions'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { useToolPaths } from '../common/useToolPaths'
import { besidePageForm } from '../pages/besidePageForm'
import { useCompanyId } from '../shared/useCompanyId'
import { WebsiteToolPage } from '../shared/WebsiteToolPage'
import { CheckpointsCard } from './CheckpointsCard'
import { DomainCheckCard } from './DomainCheckCard'
import { NavigationCard } from './NavigationCard'
import { PagesCard } from './PagesCard'
import { ThemePublishCard } from './ThemePublishCard'
import { useEditedSite } from './useEditedSite'

export const WebsiteEditorPage = () => (
  <WebsiteToolPage>
    <WebsiteEditor />
  </WebsiteToolPage>
)

/** The "Company ID" field. While its text is no id, the last company stays on screen. */
function useCompanyField() {
  const foundId = useCompanyId()
  // Undefined until the user types, so that the id found elsewhere shows through. A field that was
  // emptied holds '' and stays empty.
  const [typed, setTyped] = useState<string>()
  const text = typed ?? String(foundId ?? '')
  // Fifteen digits at most keep the number below the limit up to which JavaScript counts integers
  // exactly. " 12 " gives 12, while "12x", "" and "0" give 0, which stands for no id.
  const id = /^\d{1,15}$/.test(text.trim()) ? Number(text) : 0
  const [shownId, setShownId] = useState(id)
  // Remembers the last valid id during rendering, without a pass that shows the wrong company. The
  // comparison ends the repetition.
  if (id && id !== shownId) setShownId(id)
  // After "12" becomes "12x", `isValid` is false and `companyId` is still 12. If there has been no
  // valid id at all, it is 0 and nothing is read.
  return { text, setText: setTyped, isValid: id > 0, companyId: id || shownId }
}

/** The site in forms and JSON: the plain counterpart of the visual builder. */
function WebsiteEditor() {
  const texts = useTexts(websiteEditorTexts)
  const { buttons } = useTexts(websiteManagerTexts)
  const field = useCompanyField()
  // The id decides what is read, the flag whether anything may be sent. That is why a half-typed
  // id locks the buttons but leaves the site in view.
  const site = useEditedSite(field.companyId, field.isValid)
  // Follows the company on screen, not the text in the field, so the links keep working while the
  // field holds no id.
  const paths = useToolPaths(site.companyId)

  async function refresh() {
    // A reload that brings new pages raises `reloadCount`, and the forms keyed by it start anew.
    // The question has to come first, since typed text is gone afterwards.
    if (await mayLeavePage()) await site.reload()
  }

  const actions = (
    <>
      <Button variant="outlined" disabled={site.isLocked} onClick={refresh}>
        {buttons.refresh}
      </Button>
      <Button variant="contained" component={Link} to={paths.templates}>
        {buttons.templates}
      </Button>
      <Button variant="outlined" component={Link} to={paths.builder}>
        {buttons.visualBuilder}
      </Button>
    </>
  )

  // Two levels of keys are at work. Another company replaces the whole box; a reload replaces only
  // the theme, domain and pages cards, while the checkpoints and navigation cards stay mounted and
  // just get new data. The prefixes keep the keys of the two neighbours in one column apart.
  return (
    <WorkspacePageHero title={texts.title} headerActions={actions} maxWidth={1300} disableContentCard>
      <Stack useFlexGap spacing={2}>
        <FailureAlert of={site} fallback={texts.loadFailed} words="fixed" onRetry={site.reload} />
        <SectionCard>
          <Row sx={{ gap: 2, alignItems: 'baseline' }}>
            <CodeField
              {...texts.company}
              value={field.text}
              error={!field.isValid && field.text !== ''}
              onChange={field.setText}
              slotProps={{ htmlInput: { inputMode: 'numeric' } }}
            />
            <Muted sx={{ flex: '1 1 260px' }}>{texts.address}</Muted>
            <div role="status">{site.hasLoaded && <StatusChip color="success" label={texts.loaded} />}</div>
          </Row>
        </SectionCard>

        {/* Keyed, so that nothing typed for one company stands under another. */}
        <Box key={site.companyId} sx={besidePageForm}>
          <Stack useFlexGap spacing={2}>
            <ThemePublishCard key={`theme-${site.reloadCount}`} site={site} />
            <CheckpointsCard site={site} />
            <DomainCheckCard key={`domain-${site.reloadCount}`} site={site} />
            <NavigationCard site={site} />
          </Stack>
          <Stack useFlexGap spacing={2}>
            <PagesCard key={site.reloadCount} site={site} />
            <SectionCard title={texts.more.title}>
              <Row>
                <Button variant="outlined" component={Link} to={paths.templates}>
                  {texts.more.templates}
                </Button>
                <Button variant="outlined" component={Link} to={paths.builder}>
                  {texts.more.builder}
                </Button>
                <Button variant="outlined" component={Link} to={paths.manager}>
                  {texts.more.manager}
                </Button>
              </Row>
            </SectionCard>
          </Stack>
        </Box>
      </Stack>
    </WorkspacePageHero>
  )
}
