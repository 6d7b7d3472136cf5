/** The account that the sample video service knows. */
export const sampleVideoAccount = {
  accountId: '6300000000000',
  policyKey: 'sample-policy-key',
  clientId: 'sample-client',
  secretKey: 'sample-secret',
};
