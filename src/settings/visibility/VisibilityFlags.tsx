import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { Fact, Facts } from '@/core/ui/Facts'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type BookingVisibilitySettings, previewLines, visibilityGroups } from './bookingVisibility'

interface Props {
  visibility: BookingVisibilitySettings
  onChange: (flags: Partial<BookingVisibilitySettings>) => void
}

/** The switches, group by group, and a sample booking as they leave it. */
export const VisibilityFlags = ({ visibility, onChange }: Props) => (
  <>
    <Row>
      <StatusChip label="Quick toggles" />
      {visibilityGroups.map(({ title, flags }) => (
        <Row key={title} sx={{ gap: 0.5 }}>
          {[true, false].map((isShown) => (
            <Button
              key={String(isShown)}
              size="small"
              variant={isShown ? 'outlined' : 'text'}
              onClick={() => onChange(Object.fromEntries(flags.map(({ name }) => [name, isShown])))}
            >
              {isShown ? 'Show' : 'Hide'} {title.toLowerCase()}
            </Button>
          ))}
        </Row>
      ))}
    </Row>
    <AutoGrid min={260}>
      {visibilityGroups.map(({ title, flags }) => (
        <div key={title}>
          <Heading variant="subtitle1">{title}</Heading>
          {flags.map(({ name, label, hint, isOptional }) => (
            <WithHelp key={name} about={label} help={hint}>
              <Row>
                <SwitchField
                  label={label}
                  value={visibility[name]}
                  onChange={(isShown) => onChange({ [name]: isShown })}
                />
                {isOptional && <StatusChip label="Optional" />}
              </Row>
            </WithHelp>
          ))}
        </div>
      ))}
    </AutoGrid>
    <SectionCard title="Preview (what artists will see)">
      <Box sx={{ typography: 'body2' }}>
        <Facts>
          {previewLines.map(({ flag, label, sample }) => (
            <Fact key={flag} label={label}>
              {visibility[flag] ? sample : '---'}
            </Fact>
          ))}
        </Facts>
      </Box>
    </SectionCard>
  </>
)
