/*
 * Describes the editable fields of the gallery, carousel and video sections. The two tile
 * galleries share the fields that tileGridFields makes, each with its own aspect ratio as the
 * argument, and the sections end with the shared alignment and width fields or a variant of them.
 * Some media fields list older or alternative names as aliases, which fieldValues reads when the
 * main name is empty and removes on a write.
 */
import {
  bleeds,
  followSiteTheme,
  gutterX,
  maxWidth,
  pageWidthOr,
  recordList,
  title,
  titleAlign,
  widthFields,
} from './commonFields'
import type { SectionSchema } from './sectionSchema'
import { tileGridFields } from './tileGridFields'

/**
 * The carousel keeps its images as an arrayOfStrings, and the render hint is what gets them image
 * controls. A video entry is looked up under video, then url, src, assetKey and videoUrl, and the
 * first that is not empty wins, so their order matters. The story split replaces both fallbacks of
 * maxWidth: the inherited whenUnset would end at "lg", while this one ends at "full" when the page
 * sets no width. Its bleeds and gutter are listed singly because widthFields would bring the plain
 * maxWidth along.
 */
export const mediaSchemas = {
  gallery: {
    title: 'Gallery',
    fields: [
      title,
      { name: 'images', type: 'imageArray', label: 'Images' },
      ...tileGridFields('4/5'),
      { ...titleAlign('center'), whenUnset: 'left' },
      ...widthFields,
    ],
  },
  galleryCarousel: {
    title: 'Gallery (Carousel)',
    fields: [
      title,
      { name: 'caption', type: 'richinline', label: 'Caption (optional)' },
      { name: 'images', type: 'arrayOfStrings', label: 'Images', render: 'imageArray' },
      { name: 'autoplay', type: 'boolean', label: 'Autoplay', whenUnset: true },
      titleAlign('left'),
      ...widthFields,
    ],
  },
  videoGallery: {
    title: 'Video Gallery',
    fields: [
      title,
      {
        ...recordList('videos', 'Videos', [
          { name: 'video', type: 'video', label: 'Video (mp4/webm)', aliases: ['url', 'src', 'assetKey', 'videoUrl'] },
          { name: 'poster', type: 'image', label: 'Poster image (optional)', aliases: ['posterUrl', 'posterAssetKey'] },
          { name: 'caption', type: 'richinline', label: 'Caption (optional)' },
        ]),
        textEntry: 'video',
      },
      ...tileGridFields('16/9'),
      { name: 'ctaText', type: 'richinline', label: 'CTA text (optional)' },
      { name: 'ctaLink', type: 'string', label: 'CTA link (URL)' },
      { ...titleAlign('center'), whenUnset: 'left' },
      ...widthFields,
    ],
  },
  video: {
    title: 'Video',
    fields: [
      title,
      { name: 'description', type: 'richtext', label: 'Description' },
      { name: 'url', type: 'string', label: 'Embed URL (YouTube, etc.)' },
      { name: 'poster', type: 'image', label: 'Poster image' },
      titleAlign('left'),
      ...widthFields,
    ],
  },
  videoStorySplit: {
    title: 'Video Story Split',
    fields: [
      followSiteTheme,
      { name: 'eyebrow', type: 'richinline', label: 'Eyebrow' },
      title,
      { name: 'body', type: 'richtext', label: 'Body', minRows: 4 },
      { name: 'ctaText', type: 'richinline', label: 'CTA text' },
      { name: 'ctaLink', type: 'string', label: 'CTA link (URL)' },
      { name: 'videoUrl', type: 'string', label: 'Video URL (YouTube/Vimeo/embed)' },
      { name: 'poster', type: 'image', label: 'Poster image (optional)' },
      { name: 'videoPosition', type: 'select', label: 'Video position', default: 'left', options: ['left', 'right'] },
      { name: 'mediaAspectRatio', type: 'string', label: 'Video aspect ratio', placeholder: '16 / 9' },
      { name: 'contentBackground', type: 'color', label: 'Story panel background' },
      { name: 'contentColor', type: 'color', label: 'Story text color' },
      { name: 'titleColor', type: 'color', label: 'Story title color' },
      {
        name: 'contentPadding',
        type: 'number',
        label: 'Story panel padding (px)',
        default: 48,
        min: 0,
        max: 120,
        step: 2,
      },
      { ...maxWidth, default: 'full', whenUnset: pageWidthOr('full') },
      gutterX,
      ...bleeds,
    ],
  },
} satisfies Record<string, SectionSchema>
