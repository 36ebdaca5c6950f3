/** For a person without photo. */
export const defaultAvatar = 'assets/images/avatar-person.svg';

/** For a customer without logo. */
export const defaultCustomerPicture = 'assets/images/customer.svg';
