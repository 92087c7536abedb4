/*
 * Holds the wording that differs between sets and collections, so that the tab, the panel and the
 * editors can share their code and look up their texts by kind. The top level serves the tab and
 * its list, editor the program dialog, and items the item list and item dialog. The shortcuts are
 * more than wording: the panel draws one button for each entry, and its type becomes the type of
 * the new item.
 */
import type { TrainingItemType } from '../content/item'
import type { ProgramKind } from './program'

/**
 * This object also defines the shape that the collection texts must have. The cast on the
 * shortcuts matters for that: it narrows type from a plain string to TrainingItemType, which the
 * item editor needs, and makes hint optional. The panel uses each shortcut's type as its React
 * key, so a type may appear only once in the list.
 */
const setTexts = {
  what: 'training sets',
  create: 'New set',
  createHint: 'Build the final training program assigned to employees or departments.',
  empty:
    'No training sets yet. Create a set, then add videos, documents, quizzes, acknowledgements, or a live session placeholder.',
  chip: 'Reusable program',
  prompt: 'Select a training set to preview and edit its ordered item list.',
  loadFailure: 'Unable to load training set.',
  editor: {
    createTitle: 'Create training set',
    editTitle: 'Edit training set',
    name: 'Set name',
    submit: 'Save set',
    saved: 'Training set saved.',
    failure: 'Unable to save training set.',
  },
  items: {
    addHint: 'Add one video, document, quiz, acknowledgement, or live session placeholder.',
    empty: 'This set has no items yet. Add one item, or copy a collection group to add several items at once.',
    liveSession: 'Live session placeholder. Meeting workflow is not connected yet.',
    createTitle: 'Add training item',
    editTitle: 'Edit training item',
    documentNote:
      'This picker attaches an existing document asset. File upload is managed in the Library tab so the same document can be reused in multiple training sets.',
    saved: 'Training set item saved.',
    saveFailure: 'Unable to save training set item.',
    removal: 'Whoever has this set assigned no longer sees it. Videos, documents and quizzes stay in the library.',
    removed: 'Training set item removed.',
    removeFailure: 'Unable to remove training set item.',
    moveFailure: 'Unable to reorder training set items.',
  },
  shortcuts: [
    { type: 'video', label: 'Video', hint: 'Add one video item from the Library.' },
    { type: 'document', label: 'Document', hint: 'Add one document item from the Library.' },
    { type: 'quiz', label: 'Quiz', hint: 'Add one reusable quiz.' },
    { type: 'acknowledgement', label: 'Acknowledgement', hint: 'Add a simple employee confirmation item.' },
    {
      type: 'live_session',
      label: 'Live session',
      hint: 'Lightweight placeholder only; no attendance workflow is active.',
    },
  ] as { type: TrainingItemType; label: string; hint?: string }[],
}

/**
 * The annotation makes the compiler reject a text that is missing here or exists only here, so a
 * new text has to be added to both objects. The shortcuts have no hints, which the shared type
 * allows. The removal text differs in substance and not just in wording: sets hold copies of a
 * collection's items, so removing one here leaves those sets as they are.
 */
const collectionTexts: typeof setTexts = {
  what: 'collections',
  create: 'New collection',
  createHint: 'Group related training content into a reusable collection.',
  empty: 'No collections yet. Create a reusable group such as “New Employee Basics”.',
  chip: 'Reusable collection',
  prompt: 'Select a collection to preview and edit its reusable content.',
  loadFailure: 'Unable to load training collection.',
  editor: {
    createTitle: 'Create collection',
    editTitle: 'Edit collection',
    name: 'Collection name',
    submit: 'Save collection',
    saved: 'Training collection saved.',
    failure: 'Unable to save training collection.',
  },
  items: {
    addHint: 'Add one video, document, quiz, acknowledgement, or live session placeholder to this collection.',
    empty: 'This collection has no items yet. Add one item, or build the source content first in Library / Quizzes.',
    liveSession: 'Live session placeholder.',
    createTitle: 'Add collection item',
    editTitle: 'Edit collection item',
    documentNote: 'Upload files in Library first. Collections only reference reusable document assets.',
    saved: 'Training collection item saved.',
    saveFailure: 'Unable to save training collection item.',
    removal: 'Training sets that it was copied into keep it. Videos, documents and quizzes stay in the library.',
    removed: 'Training collection item removed.',
    removeFailure: 'Unable to remove training collection item.',
    moveFailure: 'Unable to reorder training collection items.',
  },
  shortcuts: [
    { type: 'video', label: 'Add video' },
    { type: 'document', label: 'Add document' },
    { type: 'quiz', label: 'Add quiz' },
    { type: 'acknowledgement', label: 'Add acknowledgement' },
    { type: 'live_session', label: 'Add live session stub' },
  ],
}

/**
 * The Record type demands an entry for every ProgramKind, so a further kind does not compile until
 * it has its texts.
 */
export const programTexts: Record<ProgramKind, typeof setTexts> = { sets: setTexts, collections: collectionTexts }
