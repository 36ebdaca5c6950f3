/**
 * Holds the asset path of the default avatar, an SVG image.
 */
export const defaultAvatar = 'assets/images/avatar-person.svg';
