/** A browser keeps what is another site's where no page of ours can reach it. */
export const clearWebPages = async () => {};
