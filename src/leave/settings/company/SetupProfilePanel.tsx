/*
 * Offers the setup presets as toggle buttons, previews the selected one and hands it to onApply on
 * request. Picking a preset changes local state only; the parent hears of it when the apply button
 * is pressed and decides what applying means. The description, the badge, the pressed button and
 * the preview all read the same selected preset, so they change together.
 */
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { memo, useState } from 'react'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { Note } from '../settingsParts'
import { type LeaveSetupPreset, leaveSetupPresets } from './leaveSetupPresets'

/**
 * The highlight of the selected card hangs on aria-pressed, so the attribute serves screen readers
 * and styling at once, and removing it from the button would lose both.
 */
const presetSx = {
  display: 'grid',
  alignContent: 'start',
  justifyContent: 'stretch',
  gap: 0.75,
  p: 2,
  font: 'inherit',
  textAlign: 'start',
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  '&:hover': { bgcolor: 'action.hover' },
  '&[aria-pressed=true]': { borderColor: 'primary.text', bgcolor: 'action.hover' },
  '&.Mui-focusVisible': { outline: '2px solid' },
}

interface Props {
  /**
   * Disables the apply button only; presets can still be picked and previewed while it is false.
   */
  canApply: boolean
  onApply: (preset: LeaveSetupPreset) => void
}

export const SetupProfilePanel = memo(({ canApply, onApply }: Props) => {
  // Holds the preset object and not its name. The comparison with === below works because both
  // sides come from leaveSetupPresets, whose objects are made once; a copy would not match. The
  // start is simple whatever the company has saved, so the selection does not tell which preset is
  // in use.
  const [selected, select] = useState(leaveSetupPresets.simple)
  // Dropping the badge on a narrow screen loses nothing, since the description names the selection
  // too.
  const isNarrow = useIsNarrow()
  // The parts inside each card are rendered as spans, because HTML allows only phrasing content
  // within a button.
  return (
    <FoldedSection
      title="Setup profile"
      description={`Optional starter defaults. Current selection: ${selected.label}.`}
      badge={!isNarrow && <StatusChip color="primary" label={`${selected.label} selected`} />}
    >
      <Row justify="between">
        <Muted sx={{ flex: '1 1 300px' }}>
          Apply recommended starting defaults for different operating styles. This does not save automatically, and
          every setting remains editable afterward.
        </Muted>
        <Button variant="contained" disabled={!canApply} onClick={() => onApply(selected)}>
          Apply recommended defaults
        </Button>
      </Row>
      <AutoGrid min={240}>
        {Object.values(leaveSetupPresets).map((preset) => (
          <ButtonBase
            key={preset.label}
            aria-pressed={preset === selected}
            onClick={() => select(preset)}
            sx={presetSx}
          >
            <Row component="span" justify="between" sx={{ minHeight: 24, fontWeight: 700 }}>
              {preset.label}
              {preset === selected && <StatusChip color="primary" label="Selected" />}
            </Row>
            <Typography component="span" variant="body2">
              {preset.tagline}
            </Typography>
            <Muted component="span" variant="caption">
              {preset.description}
            </Muted>
          </ButtonBase>
        ))}
      </AutoGrid>
      <Note>
        <AlertTitle>{selected.label} profile preview</AlertTitle>
        <TextList items={selected.summary} />
        {selected.nextStep && (
          <Typography variant="caption" component="p" sx={{ mt: 1 }}>
            {selected.nextStep}
          </Typography>
        )}
      </Note>
    </FoldedSection>
  )
})
