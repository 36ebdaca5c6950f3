/** What came of showing a bank card. Pictures are addresses that the browser can read. */
export type BankFlowResult =
  | 'cancel'
  | { readonly type: 'picture'; readonly bankCardImageURI: string }
  | {
      readonly type: 'ocr';
      readonly bankCardImageURI: string;
      readonly fullName: string;
      readonly iban: string;
      readonly ocrText: string;
    };
