import { posix } from 'node:path';
import ts from 'typescript';

/** Finds what the names of the app's modules stand for. `read` gives the text of a file, if there is one. */
export function modulesFrom(read: (path: string) => string | undefined) {
  const sources = new Map<string, ts.SourceFile | undefined>();

  function sourceOf(path: string): ts.SourceFile | undefined {
    if (!sources.has(path)) {
      const text = read(path);
      sources.set(path, text ? ts.createSourceFile(path, text, ts.ScriptTarget.Latest, true) : undefined);
    }
    return sources.get(path);
  }

  function importedValue({ moduleSpecifier, importClause }: ts.ImportDeclaration, name: string): ts.Node | undefined {
    const names = importClause?.namedBindings;
    const found = names && ts.isNamedImports(names) && names.elements.find((one) => one.name.text === name);
    const address = moduleSpecifier.getText().slice(1, -1);
    if (!found || !/^(@\/|\.)/.test(address)) return undefined;
    const folder = posix.dirname(moduleSpecifier.getSourceFile().fileName);
    const path = address.startsWith('@/') ? address.slice(2) : posix.join(folder, address);
    const source = sourceOf(`${path}.ts`) ?? sourceOf(`${path}.tsx`);
    return source && meaningOf((found.propertyName ?? found.name).text, source);
  }

  /** What a name stands for at a place in the code: a function, or the first value of a constant. */
  function meaningOf(name: string, place: ts.Node): ts.Node | undefined {
    for (let scope = place; scope; scope = scope.parent) {
      if (ts.isFunctionLike(scope) && scope.parameters.some((one) => one.name.getText() === name)) return undefined;
      for (const line of ts.isBlock(scope) || ts.isSourceFile(scope) ? scope.statements : []) {
        if (ts.isFunctionDeclaration(line) && line.body && line.name?.text === name) return line;
        const constants = ts.isVariableStatement(line) ? line.declarationList.declarations : [];
        const constant = constants.find((one) => one.name.getText() === name);
        if (constant) return constant.initializer;
        const value = ts.isImportDeclaration(line) && importedValue(line, name);
        if (value) return value;
      }
    }
    return undefined;
  }

  return { sourceOf, meaningOf };
}
