/*
 * Renders the form field that ties an item to its content. The type picks the branch: a quiz gets
 * a select over the quizzes, a video or document a search over the assets, and other types get
 * nothing. In both branches the loaded list and the item's present quiz or asset go through
 * withChosen, and the options are then built for the given program kind. Training sets also get
 * notes when content is not ready.
 */
import Button from '@mui/material/Button'
import type { Control } from 'react-hook-form'
import { FormSelect } from '@/core/ui/form/FormFields'
import { FormSearchSelect } from '@/core/ui/form/FormSearchSelect'
import { Loaded } from '@/core/ui/Loaded'
import { withChosen } from '../admin/withChosen'
import { isDocument } from '../content/asset'
import type { TrainingItem, TrainingItemType } from '../content/item'
import { Note } from '../content/Note'
import { hasQuestions } from '../quizzes/quiz'
import { assetOptions, type ItemForm, quizOptions } from './itemForm'
import type { ProgramKind } from './program'
import { programTexts } from './programTexts'
import type { ItemPickers } from './useItemPickers'

export interface ContentChoice {
  kind: ProgramKind
  /**
   * May lack any field, as its type says; its quiz or asset is what withChosen receives beside the
   * loaded list.
   */
  item: Partial<TrainingItem>
  pickers: ItemPickers
  /**
   * Run by the button in the note that a training set shows when no active document is listed.
   */
  onCreateDocument: () => void
}

/**
 * `type` is passed apart from `item` and alone decides the branch; the item's own item_type is not
 * read here.
 */
type Props = ContentChoice & { control: Control<ItemForm>; type: TrainingItemType }

/** The choice of the asset or quiz that an item stands for; nothing for the kinds that have none. */
export function ItemContentField({ kind, item, pickers, onCreateDocument, control, type }: Props) {
  const isSet = kind === 'sets'
  if (type === 'quiz')
    return (
      <Loaded query={pickers.quizzes} what="quizzes" rows={1}>
        {({ items }) => (
          <>
            <FormSelect
              control={control}
              name="quiz_id"
              label="Quiz"
              options={quizOptions(kind, withChosen(items, item.quiz))}
            />
            {isSet && items?.some((quiz) => quiz.is_active && !hasQuestions(quiz)) && (
              <Note severity="warning">
                Quizzes need at least one question before employees can start them. Add questions in the Quizzes tab
                first.
              </Note>
            )}
          </>
        )}
      </Loaded>
    )
  // Beyond this line `type` can be just video or document, which the two-way label below relies
  // on.
  if (type !== 'video' && type !== 'document') return null

  // A missing list counts as one without documents, so the note with the button then appears; the
  // quiz warning above stays hidden in the same case.
  return (
    <Loaded query={pickers.assets} what="assets" rows={1}>
      {({ items }) => (
        <>
          {isSet && type === 'document' && !items?.some((asset) => asset.is_active && isDocument(asset)) && (
            <Note
              action={
                <Button color="inherit" size="small" onClick={onCreateDocument}>
                  Create document
                </Button>
              }
            >
              Documents are uploaded from the Library first. Create a document asset, upload the PDF/Word file on its
              Library card, then attach it here.
            </Note>
          )}
          <FormSearchSelect
            control={control}
            name="asset_id"
            label={type === 'video' ? 'Video asset' : 'Document asset'}
            options={assetOptions(kind, type, withChosen(items, item.asset))}
            helperText={type === 'document' && programTexts[kind].items.documentNote}
          />
        </>
      )}
    </Loaded>
  )
}
