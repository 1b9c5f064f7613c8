/** Types of professionals' licences: rows of the local database under this parent. */
export const LICENCE_TYPES = '1300089';
export const DEVELOPER = '1300102';
export const FIRM_KINDS = '1300123';
export const ENGINEERS_IN_FIRM = '1300129';

/** A change of grade stays within one of these. */
export const structuralEngineer = ['1300092', '1300093', '1300094'];
export const clerkOfWork = ['1300095', '1300096', '1300097'];
export const supervisor = ['1300098', '1300099', '1300100', '1300101'];
export const other = ['1300090', '1300091', DEVELOPER, '1300103'];

/** Who has the first grade of a family can rise no further. */
export const valideLicenseTypeFroGradeChange = ['1300093', '1300094', '1300096', '1300097', '1300099', '1300100', '1300101'];

/** The municipality's code of licences that a development authority grants; a municipality has the same code. */
export const LICENCE_AUTHORITY_ULB = '93';
export const NO_AUTHORITY = '-1';
