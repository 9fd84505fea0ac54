/** What the backend has switched off. */
type LockCode = 'application-technical' | 'application-courier' | 'application-market' | 'application-market-courier'

export class AppLockedStateInitial {}
export class AppLockedStateLocked {
  constructor(readonly code: string) {}
}
export class AppLockedStateUnlocked {
  constructor(readonly code: string) {}
}

export type AppLockedState = AppLockedStateInitial | AppLockedStateLocked | AppLockedStateUnlocked

export function isLockedBy(state: AppLockedState, ...codes: readonly LockCode[]): boolean {
  return state instanceof AppLockedStateLocked && codes.some((code) => code === state.code)
}

/** Whether no courier can be ordered. */
export const areCouriersLocked = (state: AppLockedState): boolean =>
  isLockedBy(state, 'application-courier', 'application-market-courier')
