/** Takes away the still mark that the page brings along and that lies over everything until the app has drawn its own. */
export function liftFirstPicture(): void {
  document.getElementById('first_picture')?.remove()
}
