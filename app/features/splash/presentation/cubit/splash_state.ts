export class SplashStateInitial {}
export class SplashStateFirstTime {}
export class SplashStateMarketplace {}

export type SplashState = SplashStateInitial | SplashStateFirstTime | SplashStateMarketplace
