/*
 * Holds the Chinese texts for the rules on clocking in and out: who may do so, how early or late,
 * and what is deducted or confirmed.
 */
import type { Translation } from '../../section'
import type { timeTrackingSettingsTexts } from '../en/settings.timeTracking'

/**
 * The keys of `fields` are setting names and stay as they are. By its helper, the early-leave
 * threshold is inclusive: with 10 set, leaving 10 minutes early asks for no reason, and 11 does.
 * Rounding and the break deduction are described for approved time alone.
 */
export default {
  title: '工时记录',
  description: '设置员工能否打卡、宽限时间及审批规则。',
  switches: {
    clock: '启用员工上下班打卡',
    approval: '计薪前须经理审批',
    attestations: '下班时请员工确认班次情况',
    injuryFree: '下班打卡时确认未受伤',
  },
  attestationNote: '只有出现已设置的异常时，员工下班打卡或结束休息后才需要确认。',
  location: {
    label: '打卡时记录位置',
    helper: '打卡时尝试定位一次；定位失败也能打卡。',
    modes: { off: '关闭', optional: '尽量记录' },
  },
  fields: {
    allow_early_clock_in_minutes: { label: '提前打卡时限（分钟）', helper: '班次开始前多少分钟可以打卡。' },
    allow_late_clock_in_minutes: {
      label: '上班打卡宽限（分钟）',
      helper: '班次开始后多久内，员工仍可自行打卡。',
    },
    allow_late_clock_out_minutes: { label: '下班打卡宽限（分钟）', helper: '班次结束后多久内，员工仍可自行打卡。' },
    attestation_early_clock_out_threshold_minutes: {
      label: '早退超过多久需说明原因（分钟）',
      helper: '早退不超过此时长，不询问原因。',
    },
    rounding_minutes: { label: '工时取整（分钟）', helper: '用于已批准的记录（如 15 = 一刻钟）。' },
    unpaid_break_minutes_over_6h: {
      label: '工时超过 6 小时自动扣除的休息（分钟）',
      helper: '从已批准的工时中扣除，不计薪。',
    },
  },
  save: '保存规则',
  saved: '工时记录规则已保存',
  saveFailed: '设置保存失败',
  loadFailed: '工时记录设置加载失败',
  retry: '重新加载规则',
} satisfies Translation<typeof timeTrackingSettingsTexts>
