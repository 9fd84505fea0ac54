import { record } from '@/app/core/model/value'

export class AnimatedButtonModel extends record<{
  open: boolean
  /** The button shows its label. */
  expanded: boolean
}>() {}

export class LoQueQuierasState extends record<{ buttonState: AnimatedButtonModel }>() {}
