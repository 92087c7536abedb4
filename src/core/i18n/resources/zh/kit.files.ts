/*
 * Chinese messages for uploading and opening files, their security check, and pages that need a
 * browser.
 */
import type { Translation } from '../../section'
import type { fileTexts } from '../en/kit.files'

/**
 * {{file}} sits inside Chinese quotation marks, which set the name apart from the sentence.
 */
export default {
  uploading: '正在上传',
  opening: '正在打开…',
  tabBlocked: '浏览器阻止了新标签页。请允许此网站弹出窗口，然后重试。',
  isEmpty: '文件“{{file}}”是空的。',
  noPicture: '并非所有浏览器都能显示图片“{{file}}”。请选择 JPG、PNG 或 WebP。',
  scan: {
    ready: '可用',
    blocked: '已拦截',
    pending: '安全检查中',
  },
  webOnly: {
    text: '移动应用中没有此页面。请在浏览器中打开。',
    payments: 'Stripe 结账和收款账户的开通，请在电脑浏览器中操作。',
    copy: '复制网址',
    copied: '已复制',
  },
} satisfies Translation<typeof fileTexts>
