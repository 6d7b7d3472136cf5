/** Identifiers of the backend's brand records, by brand key. */
export const BrandUUID = {
  Marrowind: 'db3bdf60-6486-4929-b5d1-0f871d50750f',
  Solvane: '9a16b781-7e63-4bf8-822a-e652fc34e72c',
  Tessaly: '501a3472-07de-4d91-8694-35e2842ac221',
  VantoQuillon: '849ffc54-bdd8-4f1e-ae4e-8234dbb032dd',
  Tamsel: 'dde56f0f-8fe1-4ee0-80f6-3d532b72e3bb',
  UlvoZevuriv: 'dea9feaf-1521-4b2a-b480-e6f70000f66a',
  Brevane: 'fa709fdc-b8c4-4c42-bb13-83b3f99a4911',
  Sorelle: '4dbd9c2d-e76a-43d6-8e4c-d245b2f6f30e',
  Kelvara: 'ccb7827b-f7e8-43bf-b421-ab8780caca22',
  Pintrove: '8ca1351f-f2b4-4b88-998d-20b5a382e8c3',
  Orvex: '6ff0d92e-227d-4b14-bd49-2b033b730a20',
  Lumeth: '214fa82d-a8c7-49d5-a026-52095248d139',
  Plainfold: '9b8989fe-8559-4459-9ffa-0ffc75ba2eef',
  Duovisa: 'ddc2a288-512a-4f3a-a29e-389c095beea2',
  Forgeline: '3f25c1f8-feb7-47eb-8b60-8d10897e6df1',
  Rootwell: '5232d69f-9883-410e-ad06-e65b29967842',
  Shimmerly: '1da56c2e-3456-42f3-93f8-b874622bc70c',
  Ardenvale: '6ce3b389-1733-40f1-b2a8-3d43d0524f97',
  Castellor: 'c2e3f5d9-d48a-456f-b360-69b208cd4f4b',
  Navarine: '86e952ad-f773-4469-aee5-9177d1c5fb4e',
  Solenne: '95a8e414-ab83-4dbf-a4d5-499ba3a5545e',
  Velquist: '9023af10-7aea-448b-94b2-f902b3885760',
  Curaline: '2f3e89fd-14ac-4460-a1ad-a76c6ccbbd77',
  Orsolan: '7dbd0bb7-39c0-4b88-8420-b4f3b4974b1d',
  Alembra: '6b8de320-374f-4010-aca5-9b56be899294',
  ZAQ: 'cab9b135-0031-4a8c-a6dc-23d05d33b534',
} as const;
export type BrandKey = keyof typeof BrandUUID;

export const BrandPlatform = { Mono: 'mono', Multi: 'multi' } as const;
export type BrandPlatform = (typeof BrandPlatform)[keyof typeof BrandPlatform];
