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
import { formatDateTime } from '@/core/dates/formatDate'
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
import { OperationButton, PUBLISH_HINT } from './OperationButton'
import { mayLeave } from './useLeaveGuard'

const SIMPLE_MODE_HELP =
  'Simple mode: click any section on the canvas to open the floating editor. Drag the editor header to move it. ' +
  'Use X to close, then click a section to reopen.'
const APPLY_STYLE_HINT = "Copy this page's Page Style (background, colors, buttons) to every page"

export function BuilderToolbar() {
  const supportSuffix = useSupportQuerySuffix(useBuilder().companyId)
  return (
    <SectionCard sx={{ py: { xs: 1.5, sm: 1.5 }, '& > .MuiStack-root': { gap: 1 } }}>
      <Row justify="between">
        <Row>
          <PublishState />
          <BuilderGuide />
          <Button size="small" component={Link} to={`/manager/website/templates${supportSuffix}`}>
            Choose another template
          </Button>
          <MoreMenu labPath={`/manage/website/layout-lab${supportSuffix}`} />
        </Row>
        <Row>
          <OperationButton run={savePage} hint="Save this page (but don’t publish it yet)" startIcon={<SaveOutlined />}>
            Save
          </OperationButton>
          <OperationButton run={applyPageStyleToAllPages} hint={APPLY_STYLE_HINT}>
            Apply Page Style to all pages
          </OperationButton>
          <OperationButton run={publishSite} hint={PUBLISH_HINT} variant="contained" startIcon={<PublishOutlined />}>
            Publish
          </OperationButton>
        </Row>
      </Row>
      <EditingControls />
    </SectionCard>
  )
}

function PublishState() {
  const isPending = useBuilderState(({ settings }) => Boolean(settings.has_unpublished_changes))
  const publishedAt = useBuilderState(({ settings }) => settings.branding_published_at ?? '')
  const isOffline = useBuilderState(({ settings }) => settings.is_live === false)
  const isPublished = !isOffline && !Number.isNaN(Date.parse(publishedAt))
  const Icon = isPublished ? CloudDoneOutlined : CloudOffOutlined
  return (
    <>
      {isPending && <StatusChip color="warning" label="Draft changes pending" />}
      <Tooltip describeChild title={isPublished ? `Published ${formatDateTime(publishedAt)}` : 'Publish site'}>
        <span role="img" aria-label={isPublished ? 'Published' : 'Draft'} style={{ display: 'inline-flex' }}>
          <Icon fontSize="small" color={isPublished ? 'success' : 'action'} />
        </span>
      </Tooltip>
    </>
  )
}

function MoreMenu({ labPath }: { labPath: string }) {
  const builder = useBuilder()
  const busy = useIsBusy()
  const navigate = useNavigate()

  async function openLab() {
    if (await mayLeave(builder)) navigate(labPath)
  }

  const actions = [
    { label: 'Layout Tuning Lab', onClick: openLab },
    { label: 'Import Lab Settings (Server)', disabled: busy, onClick: () => importLabPresetFromServer(builder) },
    { label: 'Import Lab Settings', onClick: () => importLocalLabSettings(builder, 'selected') },
    { label: 'Import Lab Settings (All)', onClick: () => importLocalLabSettings(builder, 'all') },
    { label: 'Refresh', disabled: busy, onClick: () => reloadBuilder(builder) },
  ]
  return <RowMenu label="More actions" actions={actions} />
}

function EditingControls() {
  const builder = useBuilder()
  const canUndo = useBuilderState(({ history }) => history.past.length > 0)
  const canRedo = useBuilderState(({ history }) => history.future.length > 0)
  const isSimple = useBuilderState(({ editorMode }) => editorMode === 'simple')
  const isFullPage = useBuilderState((state) => state.isFullPage)
  return (
    // On a wide screen the floating editor lies over the start of this row.
    <Row sx={{ columnGap: 2.5, justifyContent: { md: 'flex-end' } }}>
      <Row>
        <Button size="small" startIcon={<Undo />} disabled={!canUndo} onClick={() => undo(builder)}>
          Undo
        </Button>
        <Button size="small" startIcon={<Redo />} disabled={!canRedo} onClick={() => redo(builder)}>
          Redo
        </Button>
      </Row>
      <Row sx={{ gap: 0, '& label': { mr: 0.5 } }}>
        <SwitchField
          label="Simple mode"
          value={isSimple}
          onChange={(isOn) => setEditorMode(builder, isOn ? 'simple' : 'advanced')}
        />
        <IconAction label="Simple mode help" hint={SIMPLE_MODE_HELP}>
          <HelpOutlined fontSize="small" />
        </IconAction>
      </Row>
      <SwitchField
        label="Full-page preview"
        value={isFullPage}
        onChange={(isOn) => builder.set({ isFullPage: isOn })}
      />
    </Row>
  )
}
