const BARE_TAG =
  /<\/?(?:p|br|b|strong|i|em|u|s|span|h[1-6]|ul|ol|li|blockquote)(?: style="text-align:(?:left|center|right|justify)")?\s*\/?>/gi

/**
 * Whether a text holds nothing but words and tags that only shape them, so that it can be shown without the cleaner,
 * which is a library of its own. Anything else that begins like a tag is the cleaner's business.
 */
export const isPlainMarkup = (html: string): boolean => !html.replace(BARE_TAG, ' ').includes('<')
