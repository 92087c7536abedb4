import { type Ref, useImperativeHandle } from 'react'
import { flushPendingEdits, isAnythingUploading } from '@/builder_inspector/shared/sectionEditor'
import { useLeaveGuard as useGuard } from '@/core/ui/useLeaveGuard'
import { mayDropEdits } from '../operations/unsavedEdits'
import type { Builder } from '../state/createBuilder'
import { hasUnsavedEdits } from '../state/selectors'
import { useBuilder } from '../state/useBuilder'

export interface BuilderHandle {
  /** Asks the manager about unsaved edits, if there are any. Resolves to whether the builder may be closed. */
  mayLeave(): Promise<boolean>
}

function wouldLoseEdits(builder: Builder): boolean {
  flushPendingEdits()
  return isAnythingUploading() || hasUnsavedEdits(builder.get())
}

export async function mayLeave(builder: Builder): Promise<boolean> {
  const isAllowed = await mayDropEdits(builder, 'site')
  // What was given up is not saved on the way out.
  if (isAllowed) builder.set({ autosaveEnabled: false })
  return isAllowed
}

/** Asks before unsaved edits are left behind, also by whatever hosts the builder. */
export function useLeaveGuard(ref?: Ref<BuilderHandle>) {
  const builder = useBuilder()
  useImperativeHandle(ref, () => ({ mayLeave: () => mayLeave(builder) }), [builder])
  useGuard({ wouldLose: () => wouldLoseEdits(builder), mayLeave: () => mayLeave(builder) })
}
