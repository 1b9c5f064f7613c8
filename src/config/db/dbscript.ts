/** Fills the local database: one INSERT a row. */
export const DBSCRIPT: string[] = ["insert into SYSTEMCONFIG values('1',0,null,null,0)"];
