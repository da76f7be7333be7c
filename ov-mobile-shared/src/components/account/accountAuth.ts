/** What the code and password forms read of their host's sign-in state. */
export interface AccountAuth {
  isLoading?: boolean;
  error?: boolean | null;
  errorMsg?: string | null;
  isAuthenticated?: boolean;
  codeVerified?: boolean;
  passwordUpdated?: boolean;
  data?: { isOnboarded?: boolean } | null;
}
