/*
 * Puts null into an answer wherever its declared type allows null. The first call to withNulls
 * reads the shared type files through the TypeScript compiler, and later calls use the same
 * checker. Value and type are then walked side by side, with list entries and fields looked up as
 * the walk reaches them. Records that get nulls are copies, so the state behind an answer keeps
 * its values.
 */
import { join } from 'node:path';
import { API, type Symbol as Property, SymbolFlags, type Type, TypeFlags, type TypeReference } from 'typescript/sync';

interface Field {
  name: string;
  type: Type;
  mayBeNull: boolean;
}

const folder = join(import.meta.dirname, '../../../ov-mobile-shared/src/api');
const rootFiles = [join(folder, 'contract.ts'), join(folder, 'records/content.ts')] as const;

let types: ReturnType<typeof readTypes> | undefined;

/** The compiler tells what records hold: when the sandbox runs, its own types are gone. */
function readTypes() {
  // Without strict the checker drops null from unions, and no field would count as one that may be
  // null.
  const compilerOptions = { strict: true, allowImportingTsExtensions: true, noEmit: true };
  const snapshot = new API().createSnapshot({ createPrograms: [{ rootFiles, compilerOptions }] });
  const [program] = snapshot.operation.createdPrograms;
  const { checker } = program.getProject();
  const declared = (name: string) => {
    const [symbol] = rootFiles.flatMap(
      (file) => checker.resolveName(name, SymbolFlags.Type, program.getSourceFile(file)) ?? [],
    );
    // A wrong type name fails loudly, but a wrong part after it gives undefined, and fill then
    // hands the value back as it came.
    if (!symbol) throw new Error(`There is no ${name}`);
    return checker.getDeclaredTypeOfSymbol(symbol);
  };
  const known = new Map<Type, Field[]>();
  const fieldOf = (property: Property): Field => {
    const whole = checker.getTypeOfSymbol(property);
    const parts = whole.isUnionType() ? whole.getTypes() : [];
    const mayBeNull = parts.some(({ flags }) => flags & TypeFlags.Null);
    // The type goes on without null, so that a later step sees the record or list itself and not a
    // union.
    return { name: property.name, type: checker.getNonNullableType(whole), mayBeNull };
  };
  return {
    /** Of a declared type, or of a part of it. */
    typeOf: (name: string, ...parts: string[]) =>
      parts.reduce<Type | undefined>(
        (type, part) => type && checker.getTypeOfPropertyOfType(type, part),
        declared(name),
      ),
    entryOf: (type: Type) =>
      checker.isArrayType(type) ? checker.getTypeArguments(type as TypeReference)[0] : undefined,
    fieldsOf(type: Type): Field[] {
      const fields = known.get(type) ?? checker.getPropertiesOfType(type).map(fieldOf);
      known.set(type, fields);
      return fields;
    },
  };
}

/**
 * An answer of that type in which null stands for all that may be left out. Of lists and records only every other one is, so
 * that what they hold comes too.
 */
export function withNulls(answer: unknown, ...path: [declared: string, ...parts: string[]]): unknown {
  types ??= readTypes();
  const { typeOf, entryOf, fieldsOf } = types;
  // Kept by field name for one whole answer, so records of different types that share a field name
  // take turns together.
  const kept = new Map<string, boolean>();
  const fill = (value: unknown, type: Type | undefined): unknown => {
    if (!type || typeof value !== 'object' || !value) return value;
    if (Array.isArray(value)) return value.map((entry) => fill(entry, entryOf(type)));
    const record: Record<string, unknown> = { ...value };
    for (const { name, type: part, mayBeNull } of fieldsOf(type)) {
      const holdsMore = !!record[name] && typeof record[name] === 'object';
      // Take three records that each hold a list under the same nullable name: the first list
      // becomes null, the second is kept and filled, the third becomes null. Nullable texts and
      // numbers hold nothing more and become null each time.
      const isKept = !mayBeNull || (holdsMore && kept.get(name));
      if (mayBeNull && holdsMore) kept.set(name, !isKept);
      // A nullable field that the record lacks is added as null; one that may not be null stays
      // missing.
      if (!isKept) record[name] = null;
      else if (name in record) record[name] = fill(record[name], part);
    }
    return record;
  };
  return fill(answer, typeOf(...path));
}
