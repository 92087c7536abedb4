/*
 * Loads a company's website settings and, once they are there, shows a form for search, sharing
 * and advanced options; until then a card with the same title stands in for it. A single form
 * state, made by `useSeoForm`, is passed on to all three sections, so one submit saves them
 * together. The settings also decide how the draft banner behaves: it stays while unpublished
 * changes are reported, and can be closed when it only confirms a save.
 */
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { primaryHost } from '@/core/hosts/hosts'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { useToolPaths } from '../common/useToolPaths'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { AdvancedSection } from './AdvancedSection'
import { HomePageNote, SEARCH_FIELDS, SHARING_FIELDS } from './HomePageNote'
import { SearchSection } from './SearchSection'
import { SocialSection } from './SocialSection'
import { useSeoForm } from './useSeoForm'

interface Props {
  companyId: number
  /**
   * Goes no further than the two notes about the home page; the form's values do not depend on it.
   */
  homePage?: EditedPage
}

/** How the site presents itself to search engines and in shared links. Its save is a draft. */
export function SeoSettingsCard({ companyId, homePage }: Props) {
  const { title } = useTexts(seoTexts)
  const { errors } = useTexts(websiteManagerTexts)
  const card = useTexts(seoCardTexts)
  const settings = useQuery(websiteSettingsQuery(companyId))
  // Data is tested before any loading or error state, so a failed refetch, which keeps the earlier
  // data in the query, leaves the form and its unsaved typing in place.
  if (settings.data) return <SeoForm companyId={companyId} homePage={homePage} settings={settings.data} />
  // Reached only without data, so the child function has nothing to draw and `Loaded` is there for
  // the waiting and the failure.
  return (
    <SectionCard title={title}>
      <Loaded query={settings} what={card.settings} failureText={errors.settingsLoad} words="fixed">
        {() => null}
      </Loaded>
    </SectionCard>
  )
}

/** Enter in a field saves too, far below the banner. */
const reveal = (banner: HTMLElement | null) => banner?.scrollIntoView({ block: 'center' })

/**
 * Needs loaded settings, which is why it is a component of its own: its hooks can count on
 * `settings` from the first render.
 */
function SeoForm({ companyId, homePage, settings }: Props & { settings: SiteSettings }) {
  const { title, buttons } = useTexts(seoTexts)
  const { help } = useTexts(seoCardTexts)
  const { close } = useReadyTexts(kitTexts)
  // The form does not wait for the profile; `profile.data` is undefined until it arrives, and
  // `useSeoForm` is given it as it stands.
  const profile = useQuery(websiteProfileQuery(companyId))
  // `editor` is what the sections need to read and change values; the rest, kept in `card`, is
  // about saving and its outcome and stays here.
  const { editor, ...card } = useSeoForm(companyId, settings, profile.data)
  const hasDraftChanges = Boolean(settings.has_unpublished_changes)

  // The save button is a plain submit button without a click handler, so it has to be rendered
  // inside the form below. The help texts carry a host placeholder, which is filled here for each
  // point.
  const actions = (
    <>
      <HelpButton
        title={help.title}
        subtitle={help.subtitle}
        sections={help.sections.map((topic) => ({
          ...topic,
          points: topic.points.map((point) => fill(point, { host: primaryHost })),
        }))}
        closeText={close}
      />
      <Button type="submit" variant="contained" startIcon={<SaveOutlined />} loading={card.isSaving}>
        {buttons.save}
      </Button>
    </>
  )

  // `noValidate` keeps the browser's own checks from stopping a submit before `card.submit` runs.
  // `reveal` is defined outside the component so that its identity is stable: React calls it when
  // the alert appears, not on every render, which would pull the page back while somebody types.
  return (
    <form noValidate aria-label={title} onSubmit={card.submit}>
      <SectionCard title={title} actions={actions}>
        {card.problemText && (
          <Alert ref={reveal} severity="error" closeText={close} onClose={card.clearProblem}>
            {card.problemText}
          </Alert>
        )}
        {(card.isSavedAsDraft || hasDraftChanges) && (
          <DraftBanner companyId={companyId} onClose={hasDraftChanges ? undefined : card.forgetSave} />
        )}
        <SearchSection {...editor} note={<HomePageNote page={homePage} fields={SEARCH_FIELDS} />} />
        <Divider />
        <SocialSection {...editor} note={<HomePageNote page={homePage} fields={SHARING_FIELDS} />} />
        <Divider />
        <AdvancedSection {...editor} />
      </SectionCard>
    </form>
  )
}

/**
 * The message takes the full width, so that the row inside can push its text and its button to
 * opposite ends.
 */
const bannerSx = { alignItems: 'center', '& .MuiAlert-message': { flex: 1 } }

/**
 * Without `onClose` the alert has no close button. That is the case while the settings report
 * unpublished changes; after a save they do not yet report, closing calls `forgetSave`.
 */
function DraftBanner({ companyId, onClose }: { companyId: number; onClose?: () => void }) {
  const texts = useTexts(seoCardTexts)
  const { close } = useReadyTexts(kitTexts)
  const paths = useToolPaths(companyId)
  return (
    <Alert severity="info" closeText={close} onClose={onClose} sx={bannerSx}>
      <Row justify="between">
        {texts.draft}
        <Button component={Link} to={paths.editor} variant="outlined" color="inherit" size="small">
          {texts.toPublish}
        </Button>
      </Row>
    </Alert>
  )
}
