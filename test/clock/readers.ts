import ts from 'typescript';
import { modulesFrom } from './modules';

/** With an argument, each of them is another moment. */
const CLOCK = /^(Date\.now|dayjs|new Date)$|\.(from|to)Now$/;

/** What keeps the functions that it is given for later. */
const LATER = /^(use(?!Memo|AppSelector)[A-Z]\w*|set(Timeout|Interval)|afterPaint)$|\.(then|on|add\w*Listener)$/;

/** The calls on the way from a function to the clock. Nothing when it never comes there. */
type Way = string | undefined;

function firstWay<Item>(items: readonly Item[], wayOf: (item: Item) => Way): Way {
  for (const item of items) {
    const way = wayOf(item);
    if (way) return way;
  }
  return undefined;
}

const isAsync = (node: ts.Node) =>
  ts.canHaveModifiers(node) && ts.getModifiers(node)?.some(({ kind }) => kind === ts.SyntaxKind.AsyncKeyword);

/** The name of a component or a hook. */
function drawnName(node: ts.Node): string | undefined {
  if (!ts.isFunctionLike(node)) return undefined;
  const name = node.name ?? (ts.isVariableDeclaration(node.parent) ? node.parent.name : undefined);
  return name && /^([A-Z]\w*[a-z]|use[A-Z])/.test(name.getText()) ? name.getText() : undefined;
}

/**
 * Where a component or a hook reads the clock as it is drawn, itself or by way of the app's own functions:
 * "features/shop/Offer.tsx: Offer > endsText > Date.now".
 */
export function clockReaders(paths: readonly string[], read: (path: string) => string | undefined): string[] {
  const { sourceOf, meaningOf } = modulesFrom(read);
  const ways = new Map<ts.Node, Way>();

  /** Of a call of a function, or of any in a table of them. */
  function wayThrough(called: ts.Node | undefined, given = 0): Way {
    if (!called || isAsync(called)) return undefined;
    if (ts.isIdentifier(called)) return wayThrough(meaningOf(called.text, called), given);
    if (ts.isElementAccessExpression(called) || ts.isAsExpression(called) || ts.isSatisfiesExpression(called)) {
      return wayThrough(called.expression, given);
    }
    if (ts.isObjectLiteralExpression(called)) {
      return firstWay(called.properties, (one) => wayThrough(ts.isPropertyAssignment(one) ? one.initializer : one));
    }
    if (!ts.isFunctionLike(called)) return undefined;
    // A default counts only where nothing is given.
    const byDefault = firstWay(called.parameters.slice(given), ({ initializer }) => initializer && wayOf(initializer));
    if (byDefault || !('body' in called && called.body)) return byDefault;
    if (!ways.has(called)) {
      // For one that calls itself.
      ways.set(called, undefined);
      ways.set(called, wayOf(called.body as ts.Node));
    }
    return ways.get(called);
  }

  /** Of whatever runs at once as this is evaluated. */
  function wayOf(node: ts.Node): Way {
    if (ts.isFunctionLike(node)) return undefined;
    if (ts.isCallExpression(node) || ts.isNewExpression(node)) {
      const { expression, arguments: values = [] } = node;
      const name = (ts.isNewExpression(node) ? 'new ' : '') + expression.getText();
      if (values.length === 0 && CLOCK.test(name)) return name;
      // Each hook answers for itself.
      const way = /^use[A-Z]/.test(name) ? undefined : wayThrough(expression, values.length);
      const byValue = way || LATER.test(name) ? undefined : firstWay(values, (one) => wayThrough(functionIn(one), 1));
      if (way || byValue) return `${name} > ${way ?? byValue}`;
    }
    // While a part is drawn it calls what it was given, other than the answers to a press and the like.
    if (ts.isJsxAttribute(node) && node.initializer && ts.isJsxExpression(node.initializer)) {
      const draws = /^on[A-Z]/.test(node.name.getText()) ? undefined : functionIn(node.initializer.expression);
      const way = draws?.parameters.length ? wayThrough(draws, 1) : undefined;
      if (way) return `${node.name.getText()} > ${way}`;
    }
    return ts.forEachChild(node, wayOf);
  }

  function functionIn(value: ts.Node | undefined): ts.SignatureDeclaration | undefined {
    const found = value && ts.isIdentifier(value) ? meaningOf(value.text, value) : value;
    return found && ts.isFunctionLike(found) ? found : undefined;
  }

  function readersIn(node: ts.Node): string[] {
    const name = drawnName(node);
    const way = name && wayThrough(node, 1);
    const inner: string[] = way ? [`${node.getSourceFile().fileName}: ${name} > ${way}`] : [];
    ts.forEachChild(node, (child) => void inner.push(...readersIn(child)));
    return inner;
  }
  return paths.flatMap((path) => readersIn(sourceOf(path) as ts.Node));
}
