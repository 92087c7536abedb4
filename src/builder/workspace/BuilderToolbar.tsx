/*
 * Draws the builder's toolbar: the publish state and further destinations, the buttons that save
 * and publish, and a second row for undo, redo and the view. Each part follows its own small slice
 * of the state, so it redraws only when that slice changes. Clicks go to operations that take the
 * builder; they change the state, and the new state flows back through the selectors. Only the
 * full page switch writes to the state directly.
 */
import CloudDoneOutlined from '@mui/icons-material/CloudDoneOutlined'
import CloudOffOutlined from '@mui/icons-material/CloudOffOutlined'
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import PublishOutlined from '@mui/icons-material/PublishOutlined'
import Redo from '@mui/icons-material/Redo'
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import Undo from '@mui/icons-material/Undo'
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { Link, useNavigate } from 'react-router'
import { localizedTime } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { useSupportQuerySuffix } from '@/website/shared/supportSession'
import { BuilderGuide } from '../guide/BuilderGuide'
import { importLabPresetFromServer, importLocalLabSettings } from '../lab/labImports'
import { redo, undo } from '../operations/editing'
import { reloadBuilder } from '../operations/loading'
import { publishSite } from '../operations/publishing'
import { savePage } from '../operations/saving'
import { applyPageStyleToAllPages } from '../operations/styling'
import { setEditorMode } from '../operations/view'
import { useBuilder, useBuilderState, useIsBusy } from '../state/useBuilder'
import { OperationButton } from './OperationButton'
import { mayLeave } from './useLeaveGuard'

/**
 * Saving, styling and publishing are handed to `OperationButton` as functions, not called here.
 * The floating bar passes the same `publishSite`, so a change to that operation shows in both
 * places.
 */
export function BuilderToolbar() {
  const { toolbar: texts, publishing } = useTexts(builderTexts)
  const { save } = useReadyTexts(kitTexts)
  // The suffix is appended to paths that have no query yet, so it has to bring its own question
  // mark or be empty.
  const supportSuffix = useSupportQuerySuffix(useBuilder().companyId)
  return (
    <SectionCard sx={{ py: { xs: 1.5, sm: 1.5 }, '& > .MuiStack-root': { gap: 1 } }}>
      <Row justify="between">
        <Row>
          <PublishState />
          <BuilderGuide />
          <Button size="small" component={Link} to={`/manager/website/templates${supportSuffix}`}>
            {texts.otherTemplate}
          </Button>
          <MoreMenu labPath={`/manage/website/layout-lab${supportSuffix}`} />
        </Row>
        <Row>
          <OperationButton run={savePage} hint={texts.saveHint} startIcon={<SaveOutlined />}>
            {save}
          </OperationButton>
          <OperationButton run={applyPageStyleToAllPages} hint={texts.applyStyleHint}>
            {texts.applyStyle}
          </OperationButton>
          <OperationButton
            run={publishSite}
            hint={publishing.publishHint}
            variant="contained"
            startIcon={<PublishOutlined />}
          >
            {publishing.publish}
          </OperationButton>
        </Row>
      </Row>
      <EditingControls />
    </SectionCard>
  )
}

function PublishState() {
  const texts = useTexts(builderTexts).publishing
  // Independent of the icon: a published site with newer edits shows both this chip and the
  // published icon.
  const isPending = useBuilderState(({ settings }) => Boolean(settings.has_unpublished_changes))
  const publishedAt = useBuilderState(({ settings }) => settings.branding_published_at ?? '')
  // Only an explicit `false` means offline. While `is_live` is missing, the publishing date alone
  // decides.
  const isOffline = useBuilderState(({ settings }) => settings.is_live === false)
  // `Date.parse('')` is NaN, so a site without a publishing date counts as a draft. The same check
  // keeps an unreadable date away from `localizedTime`.
  const isPublished = !isOffline && !Number.isNaN(Date.parse(publishedAt))
  const Icon = isPublished ? CloudDoneOutlined : CloudOffOutlined
  // An icon says nothing to a screen reader, so the span around it has the role of an image and
  // carries the state as its name. `describeChild` makes the tooltip a description; otherwise its
  // title would be used as the name.
  return (
    <>
      {isPending && <StatusChip color="warning" label={texts.pending} />}
      <Tooltip
        describeChild
        title={isPublished ? fill(texts.publishedAt, { when: localizedTime(publishedAt) }) : texts.publishSite}
      >
        <span role="img" aria-label={isPublished ? texts.published : texts.draft} style={{ display: 'inline-flex' }}>
          <Icon fontSize="small" color={isPublished ? 'success' : 'action'} />
        </span>
      </Tooltip>
    </>
  )
}

function MoreMenu({ labPath }: { labPath: string }) {
  const texts = useTexts(builderTexts).toolbar
  const builder = useBuilder()
  const busy = useIsBusy()
  const navigate = useNavigate()

  async function openLab() {
    // Navigation waits for the answer. On a no, nothing happens and the builder stays open.
    if (await mayLeave(builder)) navigate(labPath)
  }

  // The import from the server and the refresh are locked while the builder is busy. The lab and
  // the two local imports stay available at such times.
  const actions = [
    { label: texts.lab, onClick: openLab },
    { label: texts.importFromServer, disabled: busy, onClick: () => importLabPresetFromServer(builder) },
    { label: texts.importSelected, onClick: () => importLocalLabSettings(builder, 'selected') },
    { label: texts.importAll, onClick: () => importLocalLabSettings(builder, 'all') },
    { label: texts.refresh, disabled: busy, onClick: () => reloadBuilder(builder) },
  ]
  return <RowMenu label={texts.more} actions={actions} />
}

function EditingControls() {
  const texts = useTexts(builderTexts).toolbar
  const builder = useBuilder()
  // Selects whether there is a step, not the steps themselves. When the past grows from four
  // entries to five the value is still true, and this row is not redrawn.
  const canUndo = useBuilderState(({ history }) => history.past.length > 0)
  const canRedo = useBuilderState(({ history }) => history.future.length > 0)
  const isSimple = useBuilderState(({ editorMode }) => editorMode === 'simple')
  const isFullPage = useBuilderState((state) => state.isFullPage)
  // The two switches differ in what a new builder starts with: `initialState` reads the editor
  // mode from the local store, while full page begins as false and is set here in the state alone.
  return (
    // On a wide screen the floating editor lies over the start of this row.
    <Row sx={{ columnGap: 2.5, justifyContent: { md: 'flex-end' } }}>
      <Row>
        <Button size="small" startIcon={<Undo />} disabled={!canUndo} onClick={() => undo(builder)}>
          {texts.undo}
        </Button>
        <Button size="small" startIcon={<Redo />} disabled={!canRedo} onClick={() => redo(builder)}>
          {texts.redo}
        </Button>
      </Row>
      <Row sx={{ gap: 0, '& label': { mr: 0.5 } }}>
        <SwitchField
          label={texts.simpleMode}
          value={isSimple}
          onChange={(isOn) => setEditorMode(builder, isOn ? 'simple' : 'advanced')}
        />
        <IconAction label={texts.simpleModeHelp} hint={texts.simpleModeHint}>
          <HelpOutlined fontSize="small" />
        </IconAction>
      </Row>
      <SwitchField label={texts.fullPage} value={isFullPage} onChange={(isOn) => builder.set({ isFullPage: isOn })} />
    </Row>
  )
}
