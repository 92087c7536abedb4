/*
 * Translates between stored items and the values of the item form, and builds the option lists for
 * choosing content. itemFormOf fills each gap with a value an input can hold, and itemBody turns
 * the form back into a request body. The option builders word their labels differently for sets
 * and collections.
 */
import { isDocument, type TrainingAsset } from '../content/asset'
import type { TrainingItem } from '../content/item'
import { hasQuestions, questionCountLabel, type TrainingQuiz, versionLabel } from '../quizzes/quiz'
import type { ProgramKind } from './program'

/**
 * Missing ids become empty strings for the select fields. The overrides win over the session's own
 * texts: an empty title_override with a session title of "Kickoff" gives "Kickoff". A new item
 * starts as required, whereas an existing one keeps its stored value.
 */
export function itemFormOf(item: Partial<TrainingItem>) {
  const session = item.live_session_json
  return {
    item_type: item.item_type ?? 'video',
    asset_id: (item.asset_id || '') as number | '',
    quiz_id: (item.quiz_id || '') as number | '',
    title_override: item.title_override || session?.title || '',
    description_override: item.description_override || session?.description || '',
    acknowledgement_text: item.acknowledgement_text ?? '',
    is_required: item.id ? Boolean(item.is_required) : true,
    scheduled_at: session?.scheduled_at ?? '',
    meeting_link: session?.meeting_link ?? '',
  }
}

export type ItemForm = ReturnType<typeof itemFormOf>

/**
 * The reverse of itemFormOf: an empty id becomes null, and the two flat session fields move into
 * live_session_json. Title and description are sent both there and as overrides, whatever the item
 * type.
 */
export const itemBody = ({ scheduled_at, meeting_link, ...form }: ItemForm) => ({
  ...form,
  asset_id: form.asset_id || null,
  quiz_id: form.quiz_id || null,
  live_session_json: { title: form.title_override, description: form.description_override, scheduled_at, meeting_link },
})

/**
 * Empty, false and undefined words drop out, so no separator is left dangling.
 */
const joined = (separator: string, ...words: (string | false | undefined)[]) => words.filter(Boolean).join(separator)

/** The active records, then the inactive ones, which can still be chosen. */
const optionsOf = <Item extends TrainingAsset | TrainingQuiz>(
  records: Item[],
  describe: (record: Item) => { label: string; disabled?: boolean },
) => [
  ...records.filter(({ is_active }) => is_active).map((record) => ({ value: record.id, ...describe(record) })),
  ...records
    .filter(({ is_active }) => !is_active)
    .map(({ id, title }) => ({ value: id, label: `${title} - inactive` })),
]

/**
 * Whatever is not a document is offered as a video. A document "Handbook" without a file reads
 * "Handbook - file not uploaded yet" in a set, and "Handbook · Safety · file missing" in a
 * collection if its category is "Safety".
 */
export const assetOptions = (kind: ProgramKind, type: 'video' | 'document', assets: TrainingAsset[]) =>
  optionsOf(
    assets.filter((asset) => isDocument(asset) === (type === 'document')),
    ({ title, category, asset_type, has_file }) => {
      const lacksFile = type === 'document' && !has_file
      return {
        label:
          kind === 'sets'
            ? joined(
                ' - ',
                title,
                asset_type === 'video_hosted' && 'hosted/future',
                lacksFile && 'file not uploaded yet',
              )
            : joined(' · ', title, category, lacksFile && 'file missing'),
      }
    },
  )

/**
 * An active quiz without questions stays visible but cannot be chosen, and its label says why.
 */
export const quizOptions = (kind: ProgramKind, quizzes: TrainingQuiz[]) =>
  optionsOf(quizzes, (quiz) => {
    const name = `${quiz.title} - ${versionLabel(quiz)} · ${questionCountLabel(quiz)}`
    const advice = !hasQuestions(quiz) && 'add questions first'
    return {
      label: kind === 'sets' ? joined(' - ', name, advice) : joined(' · ', name, quiz.category, advice),
      disabled: !hasQuestions(quiz),
    }
  })
