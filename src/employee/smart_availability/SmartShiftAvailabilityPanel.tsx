/*
 * Loads the employee's own availability once and hands its three parts to the cards for rules,
 * exceptions and preferences. The cards send their changes themselves and invalidate the same
 * query, so new data flows down again from here.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { Loaded } from '@/core/ui/Loaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { detectedTimezone } from '@/scheduling/shared/detectedTimezone'
import { ExceptionsCard } from './ExceptionsCard'
import { ownAvailabilityQuery } from './ownAvailability'
import { PreferencesCard } from './PreferencesCard'
import { RulesCard } from './RulesCard'

/** Where an employee tells the shift planner when they can work. */
export function SmartShiftAvailabilityPanel() {
  // The function itself is passed as the initializer, so the zone is detected on the first render
  // and stays the same for as long as the panel is mounted.
  const [zone] = useState(detectedTimezone)
  // Held here because the rules card switches it, while the exceptions card also shows its
  // timezone field by it.
  const [isAdvanced, setIsAdvanced] = useState(false)
  const availability = useQuery(ownAvailabilityQuery)
  return (
    <Stack useFlexGap spacing={2}>
      <Section
        title="Shift Availability"
        description={
          <>
            <div>This tab controls Smart Shift assignment only.</div>
            <div>It does not change service booking slots.</div>
            <small>Timezone auto-detected: {zone}</small>
          </>
        }
      />
      <Loaded query={availability} what="smart shift availability">
        {({ rules, exceptions, preference }) => (
          <>
            <RulesCard rules={rules} zone={zone} isAdvanced={isAdvanced} onAdvanced={setIsAdvanced} />
            <ExceptionsCard exceptions={exceptions} zone={zone} isAdvanced={isAdvanced} />
            <PreferencesCard preference={preference} />
          </>
        )}
      </Loaded>
    </Stack>
  )
}
