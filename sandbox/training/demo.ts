/*
 * Fills two tenants with training data: a small one whose samples cover many different states, and
 * a large one for volume. Both go through helpers bound to a single tenant, which add rows and
 * hand back their ids. Those ids tie the data together, so assets and quizzes come first, then the
 * programs built from them, then rules and assignments. Progress is matched to items by position,
 * which makes the order of a program's items matter.
 */
import { invoicePdf as plainPdf } from '../booking/client_portal/invoicePdf'
import { CHAIN_ID, SUNRISE_ID } from '../business/companies'
import { seedFile } from '../business/files'
import { tenantTables } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { applyRules } from './assignmentRoutes'
import { appendItem } from './programRoutes'
import { questionFields } from './quizRoutes'
import {
  NEW_ASSET,
  NEW_ITEM,
  NEW_PROGRAM,
  NEW_QUIZ,
  NEW_RESOURCE,
  type StoredAsset,
  type StoredItem,
  type StoredProgram,
  type StoredProgress,
  type StoredResource,
} from './tables'

/**
 * The right answer always comes second, straight after the question; `quiz` moves it about when it
 * stores the options.
 */
type Question = [text: string, right: string, ...wrong: string[]]

/**
 * Binds all helpers to one company, so that a seed cannot mix tenants by passing a wrong id.
 * `asset` and `quiz` return the new id, `program` also those of its items.
 */
function makers(backend: Backend, companyId: number) {
  const tenant = tenantTables(backend, companyId)
  const asset = (title: string, category: string, description: string, more: Partial<StoredAsset>) =>
    tenant.add('training_assets', { ...NEW_ASSET, title, category, description, ...more }).id
  // Stores the file straight away but returns only the fields that link it, to be spread into an
  // asset. The ending of the name picks the form: for a PDF each line of the text is passed on
  // separately, anything else is stored as it is.
  const file = (name: string, text: string): Partial<StoredAsset> => ({
    asset_type: 'document',
    file_id: (name.endsWith('.pdf')
      ? seedFile(backend, companyId, name, plainPdf(text.split('\n')), 'application/pdf')
      : seedFile(backend, companyId, name, text)
    ).id,
  })

  // The version follows from the number of questions: 1 for an empty quiz, 4 for one with three.
  function quiz(title: string, category: string, description: string, questions: Question[]) {
    const { id } = tenant.add('training_quizzes', {
      ...NEW_QUIZ,
      title,
      category,
      description,
      version: 1 + questions.length,
    })
    questions.forEach(([question_text, right, ...wrong], index) => {
      const options = wrong.map((option_text) => ({ option_text, is_correct: false }))
      // Moves the right answer one place further with each question and then starts over. With two
      // wrong answers it stands at 0, 1, 2 and then 0 again, so it is not always the first option.
      options.splice(index % (wrong.length + 1), 0, { option_text: right, is_correct: true })
      tenant.add('quiz_questions', { quiz_id: id, ...questionFields({ question_text, options }) })
    })
    return id
  }

  function program(kind: StoredProgram['kind'], fields: Partial<StoredProgram>, items: Partial<StoredItem>[]) {
    const { id } = tenant.add('training_programs', { ...NEW_PROGRAM, kind, ...fields })
    // `itemIds` keeps the order of `items`; the progress seeded later relies on it.
    return { id, itemIds: items.map((item) => appendItem(tenant, id, { ...NEW_ITEM, ...item }).id) }
  }

  return { tenant, asset, file, quiz, program }
}

const SAFETY_QUESTIONS: Question[] = [
  [
    'Where do we meet when the fire alarm sounds?',
    'By the bakery across the street',
    'In the staff room',
    'At the front desk',
  ],
  ['When is a patch test needed?', '48 hours before a first color', 'Only when a client asks', 'Never'],
  ['How long do tools stay in the disinfectant?', 'Ten minutes', 'A quick dip', 'Until closing time'],
]

/**
 * Only assets that programs or shares refer to are returned. The first three are there for the
 * library alone: one inactive, and two that are given neither a link nor a file here.
 */
function seedLibrary({ asset, file }: ReturnType<typeof makers>) {
  // Takes minutes but stores seconds, so 4 becomes 240.
  const video = (external_url: string, minutes: number) => ({ external_url, duration_seconds: minutes * 60 })
  asset('The old booking desk', 'Customer Service', 'From before online booking.', {
    ...video('https://youtu.be/old-desk', 6),
    is_active: false,
  })
  asset('Studio tour', 'Onboarding', '', { asset_type: 'video_hosted' })
  asset('Holiday rota rules', 'HR Policies', 'Still being written.', { asset_type: 'document' })
  return {
    blocked: asset(
      'Supplier safety sheets',
      'Safety',
      'Sent by our color supplier.',
      file('supplier-sheets-blocked.txt', 'Unreadable.'),
    ),
    closing: asset(
      'Closing the till',
      'Customer Service',
      'A screen recording of the evening routine.',
      video('https://www.loom.com/share/closing-the-till', 4),
    ),
    checklist: asset(
      'Cleaning checklist',
      'Cleaning',
      'Between clients, at noon and at closing.',
      file('cleaning-checklist.txt', 'Wipe the chair.\nSweep.\nChange the towels.'),
    ),
    hygiene: asset(
      'Disinfecting tools',
      'Safety',
      'From the tray to the drawer in five steps.',
      video('https://vimeo.com/100200300', 2),
    ),
    handbook: asset(
      'Staff handbook',
      'HR Policies',
      'Hours, leave, tips and whom to ask.',
      file('staff-handbook.pdf', 'Sunrise Studio\n\nWe open at nine.\nTips are yours.'),
    ),
    welcome: asset(
      'Welcome to Sunrise Studio',
      'Onboarding',
      'Maya on how we greet, listen and say goodbye.',
      video('https://youtu.be/sunrise-welcome', 1),
    ),
  }
}

/**
 * The steps build on each other: programs need the ids of assets and quizzes, rules need programs,
 * and the progress needs the item ids of the first week.
 */
export function seedSunriseTraining(backend: Backend) {
  const make = makers(backend, SUNRISE_ID)
  const { tenant, quiz, program } = make
  const assets = seedLibrary(make)
  const daysAgo = (days: number) => backend.now().minus({ days }).toISO() ?? ''
  // Written out by hand, these have to match the ids in the tenant's staff and department tables.
  const [elias, sofia, amira] = [2, 3, 4]
  const [salon, treatments, frontDesk] = [1, 2, 4]

  // Has no questions and belongs to no program below; an employee starting such a quiz would be
  // refused.
  quiz('Retail basics', 'Customer Service', 'Recommending without pushing.', [])
  const safety = quiz('Studio safety check', 'Safety', 'Three things that everybody has to know.', SAFETY_QUESTIONS)
  // Used by two programs. Each gets items of its own from these fields, so progress in one does
  // not touch the other.
  const basics: Partial<StoredItem>[] = [
    { item_type: 'video', asset_id: assets.welcome },
    { item_type: 'document', asset_id: assets.handbook },
    { item_type: 'quiz', quiz_id: safety },
  ]
  // `as const` keeps `item_type` a literal, without which it would widen to string and not fit the
  // item type.
  const houseRules = {
    item_type: 'acknowledgement',
    title_override: 'House rules',
    acknowledgement_text: 'I have read the house rules and will follow them.',
  } as const
  program(
    'collections',
    { name: 'New Employee Basics', category: 'Onboarding', description: 'What everybody sees on their first day.' },
    basics,
  )
  program('sets', { name: 'Retail season', description: 'To be filled before November.' }, [])
  const hygiene = program(
    'sets',
    { name: 'Hygiene refresher', description: 'Once a year, for everybody who touches a client.' },
    [
      { item_type: 'video', asset_id: assets.hygiene },
      { item_type: 'document', asset_id: assets.checklist },
      { item_type: 'document', asset_id: assets.blocked, is_required: false },
      { item_type: 'video', asset_id: assets.closing, is_required: false },
    ],
  )
  // Its five items come in the order video, document, quiz, acknowledgement, live session. Moving
  // one means moving the matching steps in the `assignFirstWeek` calls.
  const firstWeek = program(
    'sets',
    { name: 'First week at Sunrise', description: 'Meet the studio, its rules and its safety routines.' },
    [
      ...basics,
      houseRules,
      {
        item_type: 'live_session',
        title_override: 'Coffee with Maya',
        description_override: 'Bring your questions.',
        is_required: false,
      },
    ],
  )

  for (const [department_id, set_id, is_active] of [
    [salon, hygiene.id, true],
    [treatments, hygiene.id, true],
    [frontDesk, firstWeek.id, false],
  ] as const) {
    // The rule has to be stored before `applyRules` runs for its department, or it would not be
    // taken into account.
    tenant.add('department_set_rules', { department_id, set_id, is_active })
    applyRules(tenant, department_id)
  }
  const done: StoredProgress = { status: 'completed' }
  // 60 seconds is the full length of the one-minute welcome video, in line with the 100 percent.
  const watched = { ...done, progress_percent: 100, watched_seconds: 60 }
  // The scores fit a quiz of three questions: one right gives 33, two give 67, and only 100 passes
  // the mark of 80. The questions can stay empty because a submitted attempt is never scored
  // again.
  const attempt = (score_percent: number) => ({
    questions: [],
    passing_score_percent: 80,
    score_percent,
    passed: score_percent >= 80,
    submitted_at: daysAgo(2),
  })
  // Pairs each step with the item at the same position. Items beyond the last step get no entry,
  // which reads as not started.
  const assignFirstWeek = (employee_id: number, ...steps: StoredProgress[]) =>
    tenant.add('training_assignments', {
      employee_id,
      set_id: firstWeek.id,
      source_type: 'manual',
      progress: Object.fromEntries(steps.map((step, index) => [firstWeek.itemIds[index], step])),
    })
  // The three calls show different stages: everything but the optional live session done after a
  // second try at the quiz, a failed quiz still open, and a video left halfway at 30 of 60
  // seconds.
  assignFirstWeek(amira, watched, done, { ...done, attempts: [attempt(67), attempt(100)] }, done)
  assignFirstWeek(sofia, watched, done, { status: 'in_progress', attempts: [attempt(33)] })
  assignFirstWeek(
    elias,
    { status: 'in_progress', progress_percent: 50, watched_seconds: 30, last_position_seconds: 30 },
    done,
  )

  // Shares are added from the oldest to the newest, since the employee's list reverses the stored
  // order.
  const share = (asset_id: number, days: number, more: Partial<StoredResource>) =>
    tenant.add('learning_resources', {
      ...NEW_RESOURCE,
      asset_id,
      shared_by: 'Maya Okafor',
      created_at: daysAgo(days),
      updated_at: daysAgo(days),
      ...more,
    })
  share(assets.welcome, 90, { department_ids: [frontDesk], is_archived: true })
  // Shared with two people but opened by one, so it counts as new only for the other.
  share(assets.closing, 20, { employee_ids: [elias, sofia], viewer_ids: [elias] })
  share(assets.hygiene, 6, { department_ids: [treatments], is_published: false })
  share(assets.checklist, 2, { department_ids: [salon], employee_ids: [elias, amira], viewer_ids: [amira] })
}

/** A library of 500 assets, and a quiz of 50 questions that all 500 employees have to take. */
export function seedChainTraining(backend: Backend) {
  const { tenant, asset, file, quiz, program } = makers(backend, CHAIN_ID)
  const topics = ['Onboarding', 'Safety', 'Cleaning', 'Customer Service']
  for (let number = 1; number <= 500; number++) {
    // Number 1 starts at the second topic, and number 4 is the first to get `Onboarding`. The
    // fallback only satisfies the type, as the remainder is always a valid index.
    const topic = topics[number % topics.length] ?? ''
    // Every third lesson is a stored text file and the others are links: 166 files and 334 videos.
    const content =
      number % 3
        ? { external_url: `https://youtu.be/harbor-${number}`, duration_seconds: 180 }
        : file(`lesson-${number}.txt`, topic)
    asset(`${topic} lesson ${number}`, topic, 'One step of the Harbor way.', content)
  }
  // Four options a question, so the right one goes round the positions 0 to 3.
  const questions = Array.from(
    { length: 50 },
    (_, index): Question => [
      `Which is step ${index + 1} of the Harbor way?`,
      'Ask the guest',
      'Guess',
      'Wait and see',
      'Call head office',
    ],
  )
  const quiz_id = quiz('Annual certification', 'Safety', 'Fifty questions, once a year.', questions)
  const { id: set_id } = program('sets', { name: 'Annual training' }, [{ item_type: 'quiz', quiz_id }])
  for (const { id } of tenant.rows('departments'))
    tenant.add('department_set_rules', { department_id: id, set_id, is_active: true })
  // Assignments are added directly instead of through `applyRules`, which also reaches staff
  // without a department; theirs are marked as manual.
  for (const { id, department_id } of tenant.rows('staff'))
    tenant.add('training_assignments', {
      employee_id: id,
      set_id,
      source_type: department_id ? 'department' : 'manual',
      progress: {},
    })
}
