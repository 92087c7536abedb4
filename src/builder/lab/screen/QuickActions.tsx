/*
 * Gathers the buttons that store, load and publish the lab's work, with the knob cards between
 * them. Some handlers work on the browser's store through `lab`, the others ask the back end
 * through `requests`. What a request reports appears in one of two notices: the one for presets
 * stands above the knobs, the one for pages, theme and publishing below them.
 */
import LoadIcon from '@mui/icons-material/FileOpenOutlined'
import SaveIcon from '@mui/icons-material/SaveOutlined'
import Alert from '@mui/material/Alert'
import Button, { type ButtonProps } from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Tooltip from '@mui/material/Tooltip'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ApplyTargets } from './ApplyTargets'
import { KnobCards } from './KnobCards'
import type { Lab } from './useLab'
import type { LabRequests, Notice } from './useLabRequests'

/**
 * The button's own props are spread last, so a caller's `variant` replaces the contained one. With
 * `describeChild` the hint describes the button, whose text stays its accessible name.
 */
const Hinted = ({ hint, ...button }: ButtonProps & { hint: string }) => (
  <Tooltip title={hint} describeChild>
    <Button variant="contained" {...button} />
  </Tooltip>
)

/** The knobs stand between some buttons and their notices, so a notice comes into view by itself. */
function reveal(notice: HTMLElement | null) {
  // As a ref callback this gets null when the notice goes away. With `nearest` nothing scrolls if
  // the notice is already in full view.
  notice?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
}

/**
 * The scroll margin makes the browser stop 80 pixels short of the edge, so the notice doesn't end
 * up right against it.
 */
const Said = ({ notice }: { notice?: Notice }) =>
  notice && (
    <Alert ref={reveal} severity={notice.severity} sx={{ scrollMarginBlock: 80 }}>
      {notice.text}
    </Alert>
  )

/**
 * Both act on this browser's store and raise no notice. Loading while nothing is stored keeps the
 * present record.
 */
export const LocalPresetButtons = ({ lab }: { lab: Lab }) => (
  <>
    <Hinted hint="Save preset locally (legacy)" startIcon={<SaveIcon />} onClick={lab.saveLocalPreset}>
      Save (local)
    </Hinted>
    <Hinted
      hint="Load preset from local storage"
      variant="outlined"
      startIcon={<LoadIcon />}
      onClick={lab.loadLocalPreset}
    >
      Load (local)
    </Hinted>
  </>
)

/**
 * The click on "Save to page" is wrapped in an arrow function because `saveLabPage` takes a page
 * as its first argument: passed on directly, it would get the click event and try to save that.
 */
export const QuickActions = ({ lab, requests }: { lab: Lab; requests: LabRequests }) => (
  <SectionCard title="Quick actions">
    <Row>
      <LocalPresetButtons lab={lab} />
      <Divider orientation="vertical" flexItem />
      <Hinted
        hint="Save preset to backend so Builder can import it"
        startIcon={<SaveIcon />}
        onClick={requests.saveBackendPreset}
      >
        Save preset (backend)
      </Hinted>
      <Hinted hint="Save preset, then open Builder and auto-import it" onClick={requests.openInBuilder}>
        Save & Open in Builder
      </Hinted>
      <Hinted
        hint="Load preset from backend"
        variant="outlined"
        startIcon={<LoadIcon />}
        onClick={requests.loadBackendPreset}
      >
        Load preset (backend)
      </Hinted>
      <Divider orientation="vertical" flexItem />
      <Button variant="outlined" onClick={() => requests.saveLabPage()}>
        Save to page
      </Button>
      <Button variant="outlined" onClick={requests.saveThemeOverrides}>
        Save theme
      </Button>
      <Button variant="contained" onClick={requests.publishFromLab}>
        Publish
      </Button>
    </Row>
    <Said notice={requests.notices.preset} />
    <KnobCards record={lab.record} onChange={lab.tune} />
    <ApplyTargets lab={lab} onSave={requests.saveLabPage} />
    <Said notice={requests.notices.page} />
  </SectionCard>
)
