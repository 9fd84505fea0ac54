export class ImagePickStateInitial {}
export class ImagePickStateLoaded {}
export class ImagePickStateDownloaded {}

export type ImagePickState = ImagePickStateInitial | ImagePickStateLoaded | ImagePickStateDownloaded
