import { section } from '../../section'

/** What the kit says around every screen: its buttons, questions and failures. */
export const kitTexts = section('kit', {
  /** For numbers and the names of months and weekdays; with the calendar, where the language has another. */
  locale: 'en-US',
  /** Between the names of a list. */
  comma: ', ',
  cancel: 'Cancel',
  close: 'Close',
  save: 'Save',
  delete: 'Delete',
  goBack: 'Go back',
  tryAgain: 'Try again',
  signIn: 'Sign in',
  help: 'Help',
  skip: 'Skip to content',
  about: 'About {{name}}',
  closeDialog: 'Close dialog',
  closePanel: 'Close panel',
  closeMessage: 'Close message',
  loading: 'Loading',
  loadingOf: 'Loading {{what}}',
  notLoaded: 'Failed to load {{what}}.',
  settings: 'settings',
  notFresh: 'This is from {{time}}, and could not be refreshed.',
  copy: 'Copy',
  copied: 'Copied.',
  notCopied: 'Could not copy. Select the text and copy it by hand.',
  offline: 'You are offline, so nothing was saved or sent.',
  noAnswer: 'No answer came.',
  haveChecked: 'I have checked',
  mayBeDone: 'No answer came, so this may or may not have been done. You can try again.',
  couldDouble: 'No answer came, so this may or may not have been done. Please check before you try again.',
  repeat: {
    title: 'Do this again?',
    text: 'No answer came the last time, so it may have been done already. Check first: doing it again could do it twice.',
    confirm: 'Do it again',
  },
  changed: 'This has changed meanwhile',
  unsaved: {
    title: 'Leave without saving?',
    text: 'What you have changed here is not saved yet.',
    leave: 'Leave',
    stay: 'Keep editing',
  },
  closing: {
    title: 'Close before the answer has come?',
    text: 'What you entered here would be gone, and may be saved all the same. Look before you enter it again.',
    wait: 'Wait',
  },
  lostPage: {
    replaced: { title: 'There is a new version', text: 'Load the page again to go on with it.' },
    broken: { title: 'This page could not be shown', text: 'Please check your connection and load it again.' },
  },
  newVersion: 'There is a new version. Save what you have typed, then reload the page to open this.',
  reload: 'Reload the page',
  notOpened: 'This could not be opened. Please check your connection and try again.',
  session: {
    over: 'You are no longer signed in. Sign in to go on; what you have entered here stays.',
    isBack: 'You are signed in again. Please repeat your last step.',
    endedElsewhere: 'You were signed out in another tab. Sign in again to go on; what you have entered here stays.',
    notYours:
      'Nothing was sent: this browser is no longer signed in to the account for which this page was opened. Load the page anew.',
    needed: 'Please sign in to continue.',
    disabled: 'This account is currently disabled.',
  },
})
