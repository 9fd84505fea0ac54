export enum EnumWalletBottomSheetAction {
  create = 'create',
  edit = 'edit',
}
