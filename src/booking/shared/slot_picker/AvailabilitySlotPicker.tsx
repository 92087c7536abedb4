/*
 * Loads the slot picker's code on first render, behind a loading page; the re-exported types
 * vanish at build time and don't pull it in earlier.
 */
import { lazy, Suspense } from 'react'
import { LoadingPage } from '@/core/ui/LoadingPage'
import type { SlotPickerProps } from './SlotPickerPanel'

export type { ChosenSlot, SlotPickerProps } from './SlotPickerPanel'

/**
 * Created once at module level, since a new lazy component per render would reset the picker's
 * state.
 */
const SlotPickerPanel = lazy(async () => ({ default: (await import('./SlotPickerPanel')).SlotPickerPanel }))

/** Chooses one start time of one provider for one service. */
export const AvailabilitySlotPicker = (props: SlotPickerProps) => (
  <Suspense fallback={<LoadingPage label="Loading the calendar" />}>
    <SlotPickerPanel {...props} />
  </Suspense>
)
