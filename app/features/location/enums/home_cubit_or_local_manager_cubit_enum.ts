/** Which holder serves a page that chooses where the whole app delivers: the map's own, or the app's. */
export enum HomeCubitOrLocalManagerCubitEnum {
  home = 'HomeCubitOrLocalManagerCubitEnum.home',
  localManagerCubit = 'HomeCubitOrLocalManagerCubitEnum.localManagerCubit',
}
