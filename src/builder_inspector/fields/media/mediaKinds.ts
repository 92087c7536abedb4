export interface MediaKind {
  element: 'img' | 'video'
  accept: string
  maxBytes: number
  tooLarge: string
  info: string
  placeholder: string
  empty: string
  loadFailed: string
  upload: string
}

const MEGABYTE = 1024 * 1024

export const imageKind: MediaKind = {
  element: 'img',
  accept: 'image/*',
  maxBytes: 5 * MEGABYTE,
  tooLarge: 'Image is too large. Max size 5MB. Please upload a smaller JPG/PNG/WebP.',
  info: 'Images: JPG/PNG/WebP, max 5MB.',
  placeholder: 'https://... or /media/file.jpg',
  empty: 'Drop an image or click Upload',
  loadFailed: "Couldn't load the image. Check the URL or CORS/CSP.",
  upload: 'Upload',
}

export const videoKind: MediaKind = {
  element: 'video',
  accept: 'video/*',
  maxBytes: 12 * MEGABYTE,
  tooLarge: 'Video is too large. Max size 12MB. Please upload a smaller MP4/WebM.',
  info: 'Videos: MP4/WebM, max 12MB.',
  placeholder: 'https://...',
  empty: 'Drop a video or paste a URL',
  loadFailed: 'Video failed to load. Check the URL or file type.',
  upload: 'Upload video',
}
