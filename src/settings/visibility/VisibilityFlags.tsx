/*
 * Renders the switches for the booking details that employees see, show and hide buttons for a
 * whole group, and a sample booking drawn from the same flags. It holds no state of its own: the
 * values come in through `visibility`, a change goes out through `onChange`, and the switches and
 * the sample follow once the parent passes new values. The buttons and the switches both run over
 * `visibilityGroups`, so a flag that is in no group gets no control here.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { visibilityTexts } from '@/core/i18n/resources/en/settings.visibility'
import { useTexts } from '@/core/i18n/useTexts'
import { Fact, Facts } from '@/core/ui/Facts'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type BookingVisibilitySettings, type VisibilityFlag, visibilityGroups } from './bookingVisibility'

interface Props {
  visibility: BookingVisibilitySettings
  /**
   * Gets just the flags that change, so the caller has to merge them into the rest. The hide
   * button of the identity group passes `{ show_client_name: false, show_client_email: false }`, a
   * single switch passes one key.
   */
  onChange: (flags: Partial<BookingVisibilitySettings>) => void
}

/** The switches, group by group, and a sample booking as they leave it. */
export function VisibilityFlags({ visibility, onChange }: Props) {
  const texts = useTexts(visibilityTexts)
  const { optional } = useTexts(settingsCommonTexts)
  // Typed as partial so that any flag can be looked up; one without a hint gives undefined.
  const hints: Partial<Record<VisibilityFlag, string>> = texts.hints
  return (
    <>
      <Row>
        <StatusChip label={texts.quickToggles} />
        {visibilityGroups.map(({ group, flags }) => (
          <Row key={group} sx={{ gap: 0.5 }}>
            {[true, false].map((isShown) => (
              <Button
                key={String(isShown)}
                size="small"
                variant={isShown ? 'outlined' : 'text'}
                onClick={() => onChange(Object.fromEntries(flags.map((flag) => [flag, isShown])))}
              >
                {texts.groups[group][isShown ? 'show' : 'hide']}
              </Button>
            ))}
          </Row>
        ))}
      </Row>
      <AutoGrid min={260}>
        {visibilityGroups.map(({ group, flags }) => (
          <div key={group}>
            <Heading variant="subtitle1">{texts.groups[group].title}</Heading>
            {flags.map((flag) => (
              <WithHelp key={flag} about={texts.flags[flag]} help={hints[flag]}>
                <Row>
                  <SwitchField
                    label={texts.flags[flag]}
                    value={visibility[flag]}
                    onChange={(isShown) => onChange({ [flag]: isShown })}
                  />
                  {flag === 'show_service_price' && <StatusChip label={optional} />}
                </Row>
              </WithHelp>
            ))}
          </div>
        ))}
      </AutoGrid>
      <SectionCard title={texts.preview}>
        <Box sx={{ typography: 'body2' }}>
          <Facts>
            {Object.entries(texts.sample).map(([flag, { label, value }]) => (
              <Fact key={flag} label={label}>
                {visibility[flag as VisibilityFlag] ? value : '---'}
              </Fact>
            ))}
          </Facts>
        </Box>
      </SectionCard>
    </>
  )
}
