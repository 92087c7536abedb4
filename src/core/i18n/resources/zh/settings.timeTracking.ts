import type { Translation } from '../../section'
import type { timeTrackingSettingsTexts } from '../en/settings.timeTracking'

export default {
  title: '工时记录',
  description: '设置员工能否打卡、宽限时间及审批规则。',
  switches: {
    clock: '启用员工上下班打卡',
    approval: '计薪前须经理审批',
    attestations: '启用班次声明',
    injuryFree: '下班打卡时确认未受伤',
  },
  attestationNote: '仅在检测到已配置的异常时，员工才会在下班打卡或结束休息后看到声明提示。',
  location: {
    label: '打卡位置凭证',
    helper: '可选模式会在打卡时尝试前台定位一次，不会阻止打卡。',
    modes: { off: '关闭', optional: '可选凭证' },
  },
  fields: {
    allow_early_clock_in_minutes: { label: '提前打卡时限（分钟）', helper: '班次开始前多少分钟可以打卡。' },
    allow_late_clock_in_minutes: {
      label: '上班打卡宽限（分钟）',
      helper: '计划开始后多久内仍可自行打卡，无需经理处理。',
    },
    allow_late_clock_out_minutes: { label: '下班打卡宽限（分钟）', helper: '计划结束后多久内可以打卡。' },
    attestation_early_clock_out_threshold_minutes: {
      label: '早退声明阈值（分钟）',
      helper: '仅在提前下班超过此阈值时询问原因。',
    },
    rounding_minutes: { label: '取整间隔（分钟）', helper: '用于已批准的记录（如 15 = 一刻钟）。' },
    unpaid_break_minutes_over_6h: {
      label: '自动无薪休息（>6 小时）',
      helper: '已批准工时超过 6 小时时自动扣除的分钟数。',
    },
  },
  save: '保存规则',
  saved: '工时记录规则已保存。',
  saveFailed: '设置保存失败。',
  loadFailed: '无法加载工时记录设置。',
  retry: '重新加载规则',
} satisfies Translation<typeof timeTrackingSettingsTexts>
