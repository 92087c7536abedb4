import { flushPendingEdits, isAnythingUploading } from '@/builder_inspector/shared/sectionEditor'
import type { LeaveChoice } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, hasUnsavedEdits, isDraftChanged } from '../state/selectors'
import { takeBackLooks } from './copyStyle'
import { runOperation } from './runOperation'
import { autosave, pageSaveFailure } from './saving'
import { storeEverything, storePage } from './storing'

/** What a step would drop: the open page's edits, or those of header, footer, theme and menu too. */
type AtStake = 'page' | 'site'

function ask(builder: Builder): Promise<LeaveChoice> {
  builder.get().answerQuestion?.('stay')
  return new Promise((resolve) => {
    function answerQuestion(choice: LeaveChoice) {
      builder.set({ answerQuestion: null })
      resolve(choice)
    }
    builder.set({ answerQuestion })
  })
}

/** Who gives up a look that was applied to all pages means all pages. After a failure, which is told, it is not tried again. */
function leaveTriedLook(builder: Builder) {
  const { triedOn } = builder.get()
  builder.set({ triedOn: [] })
  return !triedOn.length || takeBackLooks(builder, triedOn)
}

/** Comes before every step that would drop unsaved edits. Resolves to true once they are saved or given up. */
export async function mayDropEdits(builder: Builder, atStake: AtStake): Promise<boolean> {
  flushPendingEdits()
  // Also waits for the saves that are under way.
  await autosave(builder)
  flushPendingEdits()
  const state = builder.get()
  // An upload still finds its page when another one is open.
  if (atStake === 'page' ? !isDraftChanged(state) : !hasUnsavedEdits(state) && !isAnythingUploading()) return true

  const choice = await ask(builder)
  if (choice === 'discard' && atStake === 'site') return leaveTriedLook(builder)
  if (choice !== 'save') return choice === 'discard'
  async function save() {
    await (atStake === 'page' ? storePage(builder, draftOf(builder.get()).id) : storeEverything(builder))
    return { message: builder.texts.saved }
  }
  // The manager may have gone on typing during the save.
  return (await runOperation(builder, save, pageSaveFailure(builder))) && mayDropEdits(builder, atStake)
}
