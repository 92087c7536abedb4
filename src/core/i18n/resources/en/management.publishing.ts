/*
 * Supplies the wording of two confirmations, one for publishing and one for taking a site offline.
 * The publish texts keep two circumstances apart, a site taken offline meanwhile and a draft that
 * was never published, so each can be shown without the other.
 */
import { section } from '../../section'

/** The questions before a website goes online or offline. */
export const publishingTexts = section('management.publishing', {
  publish: {
    title: 'Publish this website?',
    takenOffline: 'The website has been taken offline since you opened it here.',
    othersDraft: 'It has changes that have never been published, and somebody else may still be working on them.',
    effect: 'Visitors will see all of it as it is saved now.',
    confirm: 'Publish',
  },
  unpublish: {
    title: 'Take the website offline?',
    text: 'Visitors will not see {{site}} until you publish it again.',
    yourSite: 'your site',
    confirm: 'Unpublish',
    keep: 'Cancel',
  },
})

/**
 * With `yourSite` in the `site` slot, the unpublish text reads "Visitors will not see your site
 * until you publish it again."
 */
export type PublishingTexts = typeof publishingTexts.english
