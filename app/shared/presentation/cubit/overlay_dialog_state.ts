import type { ReactNode } from 'react'

export class OverlayDialogStateInitial {}
export class OverlayDialogStateOverlay {
  constructor(
    readonly barrierColor: string,
    readonly child: ReactNode,
  ) {}
}
export class OverlayDialogStateCloseOverlay {
  constructor(readonly overlays: readonly OverlayDialogStateOverlay[]) {}
}

export type OverlayDialogState = OverlayDialogStateInitial | OverlayDialogStateOverlay | OverlayDialogStateCloseOverlay
