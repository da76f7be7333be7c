/** By which tests find a control. */
export const addTestID = (testID: string) => ({ testID });
