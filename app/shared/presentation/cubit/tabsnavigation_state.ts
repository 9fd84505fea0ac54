export class TabsnavigationStateInitial {}
export class TabsnavigationStateNavigate {
  constructor(
    /** Whether the tabs are to move. */
    readonly navigate: boolean,
    readonly index: number,
    /** Whether their merchants are to load anew; false once they have. */
    readonly rebuild?: boolean,
  ) {}
}

export type TabsnavigationState = TabsnavigationStateInitial | TabsnavigationStateNavigate
