export type AppEnvironment = 'dev' | 'prod' | 'sandbox'

const env = import.meta.env
export const environment: AppEnvironment = env.VITE_ENVIRONMENT

/** An environment may have a value of its own: in the sandbox, `VITE_HOST_SANDBOX` goes before `VITE_HOST`. */
const setting = (name: string): string => env[`VITE_${name}_${environment.toUpperCase()}`] ?? env[`VITE_${name}`]

/** What this build is set to; `.env` tells what each setting means. */
export const settings = {
  baseGoZuvi: setting('HOST'),
  v3BaseUrl: `${setting('V3_HOST')}/customer`,
  deeplinkBaseUrl: setting('WEB_HOST'),
  termsPage: setting('TERMS_PAGE'),
  shortLinkMarkers: setting('SHORT_LINKS').split(','),
  getCdnEnv: setting('MEDIA_BUCKET'),
  socketJWToken: setting('GUEST_TOKEN'),
  getJwtMediaEnv: setting('MEDIA_TOKEN'),
  googleMapsApi: setting('GOOGLE_MAPS_API'),
  googleMapsKey: setting('GOOGLE_MAPS_KEY'),
  mapTiles: setting('MAP_TILES'),
  mapAttribution: setting('MAP_ATTRIBUTION'),
  yappyBridges: [setting('YAPPY_BRIDGE'), setting('YAPPY_BRIDGE_TEST')],
  supportPhone: setting('SUPPORT_PHONE'),
  filmPlayer: setting('FILM_PLAYER'),
  filmHosts: setting('FILM_HOSTS').split(','),
  yappyFilm: setting('YAPPY_FILM'),
  connectivityCheck: setting('CONNECTIVITY_CHECK'),
}
