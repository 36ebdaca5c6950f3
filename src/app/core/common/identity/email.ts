/**
 * Gives an anchored, ASCII-only pattern for addresses with a dotted domain.
 */
export function getValidateEmailRegex(): RegExp {
  return /^[\w`!#$%&'*+/=?{|}~^-]+(\.[\w`!#$%&'*+/=?{|}~^-]+)*@([A-Za-z\d-]+\.)+[A-Za-z]{2,}$/;
}
