#!/usr/bin/env python3
"""Makes the game's C++ code accessible to scripts. Copies its sources into the build folder, and adds a hook to each function
(engine/script/operation.h) and a list of fields to each class (engine/script/classes.h).

usage: hooks.py SOURCE_FOLDER OUTPUT_FOLDER [--records FOLDER]... [FOLDER or FILE]...

The copied code keeps its line numbers, and unchanged files aren't written again. For classes in --records folders, and in headers
without a source file, the lists of fields are in records.cpp, one for each folder. The script needs no C++ parser to find
functions: the brace of a function body follows a space, or the end of the function's head, such as `) const`. clang-format never
writes a space before the brace of an initial value.
"""
import json
import os
import pathlib
import re
import sys
from collections import defaultdict

NOISE = re.compile(r"""//[^\n]*|/\*.*?\*/|R"(\w*)\(.*?\)\1"|"(?:\\.|[^"\\\n])*"|(?<!\w)'(?:\\.|[^'\\\n])+'"""
                   r'|^[ \t]*\#(?:[^\n]*\\\n)*[^\n]*', re.S | re.M)
SPACE_OR_STRING = re.compile(r'(?:\s|//[^\n]*)+|' + NOISE.pattern, NOISE.flags)  # matches whole strings, so that hook() keeps their spaces
NOTE = re.compile(r'\[\[.*?\]\]')  # attributes such as [[nodiscard]]
ACCESS = re.compile(r'^\s*(?:(?:public|private|protected)\s*:\s*)*')
REGISTRATION = re.compile(r'^(?:static )?const [\w:]+(?:<[^;{}=]*>)? (?:screen|registration|authored|exposed)\b', re.M)
BODY = re.compile(r'(?:\s|\)(?:\s*(?:const|noexcept|override|final))*)\Z')  # text before a function body
STORAGE = re.compile(r'\b(static|virtual|inline|explicit|friend|constexpr|consteval)\b\s*')


def without_noise(text):
    """Replaces comments, strings and preprocessor lines by spaces of the same length."""
    def blank(match):
        return re.sub(r'[^\n]', ' ', match[0]) if match[0][0] != '"' else '"' + re.sub(r'[^\n]', ' ', match[0][2:]) + '"'
    return NOISE.sub(blank, text)


def closing(text, at):
    """Returns the position of the bracket that closes the one at `at`. If it's missing, returns the end."""
    depth = 0
    for match in re.compile(r'[(){}\[\]]').finditer(text, at):
        depth += 1 if match[0] in '({[' else -1
        if depth == 0:
            return match.start()
    return len(text)


def split(text):
    """Returns the parts between top-level commas, each with its position."""
    parts, depth, start = [], 0, 0
    masked = without_noise(text)
    for i, c in enumerate(masked):
        is_operator = c == '<' and masked[i + 1:i + 2] in ' <='  # clang-format writes `1 << 2`, but `Ref<Node>`
        depth = max(0, depth + (c in '(<[{' and not is_operator) - (c in ')>]}' and masked[i - 1] != '-'))
        if c == ',' and depth == 0:
            parts.append((start, text[start:i]))
            start = i + 1
    return parts + [(start, text[start:])] if text.strip() else []


class Scope:
    """A namespace, a class or a template that is being read."""

    def __init__(self, kind, name, outer):
        self.kind, self.name, self.fields, self.references = kind, name.rpartition('::')[2], [], []
        self.path = '::'.join(filter(None, [outer.path if outer else '', name]))
        self.is_template = kind == 'template' or bool(outer and outer.is_template)

    @property
    def is_class(self):
        return self.kind != 'namespace'


class Function:
    """A function with a body: `Result Class::name(parameters) const {`"""

    def __init__(self, scope, head, start):
        arrow = re.search(r'\)[^()]*->', head)
        head_only = head[:arrow.end() - 2] if arrow else head
        init = re.search(r'\)\s*(noexcept\s*)?:(?!:)', head_only)
        close = init.start() if init else head_only.rfind(')')
        open_ = close
        depth = 1
        while depth:
            open_ -= 1
            depth += (head[open_] == ')') - (head[open_] == '(')
        self.begin, self.start, self.parameters = start, start + open_ + 1, head[open_ + 1:close]
        name = re.search(r'((?:\w+\s*::\s*)*)(~?\w+|operator\s*\S+|operator\s*\(\s*\))\s*$', head[:open_])
        self.name = name[2] if name else ''
        self.result = NOTE.sub('', head[:name.start()]).strip() if name else ''
        self.is_const = bool(re.match(r'\)\s*const\b', head[close:]))
        inside = bool(scope and scope.is_class)
        self.owner = (name[1].rstrip(': ') if name else '') or (scope.name if scope else '')
        self.is_static = inside and 'static' in self.result.split()
        self.is_defined_outside = not inside
        self.never_returns = 'noreturn' in head[:open_]

    def can_be_replaced(self, flat):
        short = self.owner.rpartition('::')[2]
        return (self.result and self.name and self.name not in ('main', 'releaseAll')  # these two destroy the script interpreter
                and not self.result.startswith('extern')  # the phone's system may call C functions on other threads
                and not self.never_returns and not self.name.startswith('operator') and self.name.lstrip('~') != short
                and not re.search(rf'\b{re.escape(self.name)}\b', self.result)  # named like its result type: UTLog& UTLog()
                and not re.search(r'\bauto\b|\bfriend\b|^template', flat)
                and not re.search(r'\bconst(expr|eval)\b', flat.partition('(')[0])
                and not re.search(r'\b(lua_State|ScriptTable)\b', self.parameters)  # reads Lua's stack, which a hook would change
                and not re.search(r'[\])]\s*(=[^,]*)?(,|$)', self.parameters))  # has an array or a function as parameter


def walk(masked, on_function, on_declaration=lambda scope, start, end: None, on_enumeration=lambda name, values: None):
    """Visits the functions with a body and the declarations outside of functions. Returns the classes."""
    scopes, classes, start, at = [], [], 0, 0
    token = re.compile(r'[{}();]')
    while match := token.search(masked, at):
        i = match.start()
        at = i + 1
        if match[0] == '(':
            at = closing(masked, i) + 1
        elif match[0] == ';':
            on_declaration(scopes[-1] if scopes else None, start, i)
            start = at
        elif match[0] == '}':
            if scopes:
                scopes.pop()
            start = at
        elif match[0] == '{':
            head = ACCESS.sub(lambda m: ' ' * len(m[0]), masked[start:i])
            flat = re.sub(r'\s+', ' ', NOTE.sub('', head)).strip()
            outer = scopes[-1] if scopes else None
            record = re.match(r'(?:template ?<.*> )?(?:class|struct) ([\w:]+)(?: final)?(?: : .*)?$', flat)
            if re.match(r'(inline )?namespace\b', flat):
                scopes.append(Scope('namespace', flat.partition('namespace')[2].strip(), outer))
                start = at
            elif record:
                scopes.append(Scope('template' if flat.startswith('template') else 'class', record[1], outer))
                classes.append(scopes[-1])
                start = at
            elif '(' in flat and BODY.search(masked, start, i) and not flat.startswith('enum') \
                    and not re.search(r'[^=!<>]=(?!=)', re.sub(r'\(.*\)|operator\S+', '', flat)):
                end = closing(masked, i)
                on_function(outer, Function(outer, head, start), flat, i, end)
                start = at = end + 1
            else:
                at = closing(masked, i) + 1  # skips other braces, such as an initial value or the body of an enumeration
                if flat == 'extern " "':  # extern "C" { ... } has no semicolon at its end
                    start = at
                if (kind := re.match(r'enum class (\w+)', flat)) and not (outer and outer.is_class):
                    values = re.findall(r'^\s*(\w+)', masked[i + 1:at - 1].replace(',', '\n'), re.M)
                    on_enumeration('::'.join(filter(None, [outer.path if outer else '', kind[1]])), values)
    return classes


REFERENCE = re.compile(r'(?:const\s+)?[\w:]+&\s*(\w+)')


def reference_of(declaration):
    """Returns the name of a reference field, or None. C++ has no member pointers to references, so hooked() adds getters."""
    found = REFERENCE.fullmatch(NOTE.sub('', ACCESS.sub('', declaration)).strip())
    return found and found[1]


def fields_of(declaration, original=''):
    """Returns the fields of a declaration: `Ref<Node> one, other = 2` has two. Leaves out controls that
    have the name of their node, because scripts find these by the node's name."""
    if re.search(r'\{\s*this\s*,\s*"', original):
        control = r'(\w+)\{this, "([^"]*)"[^{}]*\}'
        alone = re.fullmatch(rf'[\w<>:\s]*?\s{control}(, {control})*', ACCESS.sub('', original).strip())
        return [name for name, path in re.findall(control, original) if alone and name != path.rpartition('/')[2]]
    if re.search(r'\b(thread_local|operator)\b', declaration):
        return []
    text = NOTE.sub('', ACCESS.sub('', declaration))
    while '{' in text:
        text = re.sub(r'\{[^{}]*\}', '', text)
    flat = text
    while '<' in flat:
        shorter = re.sub(r'<[^<>]*>', '', flat)
        if shorter == flat:
            return []
        flat = shorter
    parts = [re.sub(r'=.*', '', part, flags=re.S).strip() for _, part in split(text)]
    if not parts or '(' in re.sub(r'=.*', '', flat, flags=re.S) or '&' in parts[0] or not re.match(r'.*[\s&*>]\w+$', parts[0], re.S) \
            or re.match(r'(using|typedef|friend|enum|class|struct|union|template|static_assert)\b', parts[0]):
        return []
    return [name[0] for part in parts if (name := re.search(r'\w+$', part))]


class Sources:
    """Collects the declarations and classes of all files. A function's definition alone doesn't show whether it is static."""

    def __init__(self, files):
        self.static, self.declared, self.classes, namespaces, names = set(), defaultdict(list), {}, set(), set()
        self.variables = defaultdict(lambda: defaultdict(list))  # keyed by header and namespace
        self.enumerations = {}  # keyed by header
        self.homes = defaultdict(set)  # keyed by function: headers that declare it outside of any class or namespace
        for path in files:
            text = path.read_text()
            masked = without_noise(text)

            def declared(scope, start, end):
                declaration = NOTE.sub('', masked[start:end])
                name = re.search(r'(\w+)\s*\(', declaration)
                if not scope:
                    if name and path.suffix == '.h':
                        self.homes[name[1]].add(path.stem)
                    return
                if name:
                    if not scope.is_class or re.search(r'\bstatic\b', declaration[:name.start()]):
                        self.static.add((scope.name, name[1]))
                    open_ = masked.index('(', start)
                    self.declared[scope.name, name[1]].append(text[open_ + 1:closing(masked, open_)])
                if scope.is_class:
                    scope.fields += fields_of(declaration, text[start:end])
                    scope.references += filter(None, [reference_of(declaration)])
                elif path.suffix == '.h' and re.fullmatch(r'\w+', scope.path) and re.search(r'\b(inline|const|extern)\b', declaration) \
                        and not re.search(r'\b(DataConfigDictionary|Sender)<', declaration):
                    # Tables and senders aren't listed here, because scripts access them in another way.
                    self.variables[path][scope.name] += fields_of(declaration)
            self.enumerations[path] = []
            self.classes[path] = walk(masked, lambda scope, function, flat, brace, _: declared(scope, function.begin, brace), declared,
                                      lambda name, values: path.suffix == '.h' and self.enumerations[path].append((name, values)))
            names.update(scope.name for scope in self.classes[path])
            namespaces.update(re.findall(r'\bnamespace (?:\w+::)*(\w+)', masked))
        self.namespaces = namespaces - names

    def parameters(self, function, defined):
        """Returns the parameters as the header declares them, with default values."""
        count = len(split(function.parameters))
        same = [each for each in self.declared[function.owner.rpartition('::')[2], function.name] if len(split(each)) == count]
        # A function without an owner isn't looked up, because another file may have a different function of the same name.
        return same[0] if function.owner and function.is_defined_outside and len(same) == 1 else defined

    def has_this(self, function):
        if not function.owner:
            return False
        short = function.owner.rpartition('::')[2]
        if not function.is_defined_outside:
            return not function.is_static
        return short not in self.namespaces and (short, function.name) not in self.static


def one_line(match):
    """Removes the line breaks of spaces, a comment or a string."""
    if re.match(r'\s|//|/\*.*\n', match[0]):
        return ' '
    raw = '\n' in match[0] and re.fullmatch(r'R"(\w*)\((.*)\)\1"', match[0], re.S)
    return json.dumps(raw[2], ensure_ascii=False) if raw else match[0]


def hook(function, has_this, result, given, waits, stem):
    """Returns the statement to insert after a function's opening brace. A function without a class is named after its file."""
    short = function.owner.rpartition('::')[2] or stem
    own = [('const ' if function.is_const else '') + function.owner + '*'] if has_this else []
    types = [result] + own + [f'decltype({n})' for n in given]
    text = SPACE_OR_STRING.sub(one_line, function.text).strip()

    def argument(i, name, initial):
        value = f'script::at<decltype({name})>(all_[{i}])'
        if not initial:
            return value
        return f'all_[{i}] ? {value} : script::Plain<decltype({name})>' + (initial if initial[0] == '{' else f'({initial})')
    uncommented = NOISE.sub(lambda noise: ' ' if noise[0].startswith('/*') else noise[0], text)  # because comments can contain " = "
    arguments = ', '.join(argument(i + has_this, name, part.partition(' = ')[2])
                          for i, (name, (_, part)) in enumerate(zip(given, split(uncommented))))
    call = (f'script::at<{own[0]}>(all_[0])->' if has_this else '') + (f'{function.owner}::' if function.owner else '') + function.name
    declared = text.replace('\\', '').replace('"', "'")
    return (f' OPERATION("{short}.{function.name}", "{declared}", {str(has_this).lower()}, ({call}({arguments})), {", ".join(types)}) '
            f'{"co_return co_await" if waits else "return"} HookSignature_::replaced({", ".join(["operationHook_"] + ["this"] * has_this + given)});')


def hooked(text, sources, stem):
    masked = without_noise(text)
    edits = []  # (position, text to insert)
    # Adds the file's name to the names of registration variables, such as `screen`. Many files use the same names, but the build
    # compiles several files as one.
    for match in REGISTRATION.finditer(masked):
        edits.append((match.end(), f'_of_{stem}'))

    def visit(scope, function, flat, brace, end):
        if (scope and scope.is_template) or not function.can_be_replaced(flat):
            return
        homes = sources.homes[function.name] if not scope else ()
        # Scripts use the name of the header that declares the function: prompt.prompt is the function prompt() from app/prompt.h.
        home = next(iter(homes)) if len(homes) == 1 else stem
        given, names = [], []
        for place, parameter in split(function.parameters):
            parameter = re.sub(r'=.*', '', parameter, flags=re.S).rstrip()
            name = re.search(r'(?<=[\s&*>])(\w+)$', parameter.strip())
            if name and not re.fullmatch(r'const\s+\w+|(unsigned|signed|long)\s+(char|short|int|long|double)', parameter.strip()):
                given.append(name[1])
            else:
                given.append(f'given{len(given)}_')
                names.append((function.start + place + len(parameter), ' ' + given[-1]))
        function.text = sources.parameters(function, text[function.start:function.start + len(function.parameters)])
        result = re.sub(r'\s+', ' ', STORAGE.sub('', function.result)).strip()
        waits = 'Task<' in result and bool(re.search(r'\bco_(await|return|yield)\b', masked[brace:end]))
        edits.extend(names + [(brace + 1, hook(function, sources.has_this(function), result, given, waits, home))])
        if scope and scope.is_class or 'inline' in function.result:
            edits.append((function.begin + ACCESS.match(masked[function.begin:brace]).end(), 'KEEP_FOR_SCRIPTS '))

    def declared(scope, start, end):
        if scope and scope.kind == 'class' and (name := reference_of(masked[start:end])):
            edits.append((end + 1, f' auto& {name}_named_() const {{ return {name}; }}'))

    walk(masked, visit, declared)
    for place, more in sorted(edits, reverse=True):
        text = text[:place] + more + text[place:]
    return text


def members(classes):
    """Returns code that lists the fields of classes for scripts. An explicit instantiation may access private fields, too."""
    lines = []
    for scope in classes:
        if scope.is_template:
            continue
        names = f'members_of_{scope.path.replace("::", "_")}'
        fields = list(dict.fromkeys(scope.fields))
        texts = ', '.join(f'"{field}"' for field in fields + scope.references + [''])
        fields += [f'{name}_named_' for name in scope.references]
        lines.append(f'namespace {{ constexpr const char* {names}[]{{{texts}}}; }} '
                     f'template struct script::Members<{", ".join([scope.path, names] + [f"&{scope.path}::{f}" for f in fields])}>;')
    return '\n'.join(lines) + '\n' if lines else ''


def enumerations(known):
    """Returns code that lists the values of enumerations for scripts."""
    return ''.join(f'namespace {{ const bool enumeration_{name.replace("::", "_")} = script::registerEnumeration("{name.rpartition("::")[2]}", {{'
                   + ', '.join(f'{{"{value}", std::int64_t({name}::{value})}}' for value in values) + '}); }\n' for name, values in known if values)


def variables(headers, sources):
    """Returns code that lists the variables in the headers' namespaces for scripts."""
    lines = []
    for space, fields in [each for path in headers for each in sources.variables[path].items() if each[1]]:
        names = f'variables{len(lines)}_'
        texts = ', '.join(f'"{field}"' for field in fields)
        lines.append(f'namespace {{ constexpr const char* {names}[]{{{texts}}}; const bool registered_{names} = '
                     f'script::registerVariables<{", ".join([names] + [f"&{space}::{field}" for field in fields])}>("{space}"); }}')
    return '\n'.join(lines) + '\n' if lines else ''


def event_names(files):
    """Returns (name, text) pairs of all events: those in `namespace DispatcherName`, and those named where they are sent or received."""
    texts = [path.read_text() for path in files]
    spaces = [space for text in texts for space in
              re.findall(r'^namespace DispatcherName \{.*?^\}  // namespace DispatcherName', text, re.S | re.M)]
    names = [pair for space in spaces for pair in re.findall(r'char (\w+)\[\] =\s*("[^"]*")', space)]
    names += [(name, f'"{name}"') for text in texts for name in re.findall(r'\b(?:announce|signal|SendMessage|listen)\(\s*"(\w+)"', text)]
    names += [(name, f'"{name}"') for text in texts for listed in re.findall(r'news::Names<\w+> \w+\{([^}]*)\}', text)
              for name in re.findall(r'"(\w+)"', listed)]
    return ''.join(f'{{"{name}", {text}}},\n' for name, text in dict.fromkeys(names))


written = set()


def write(target, text):
    written.add(target)
    if not target.exists() or target.read_text() != text:
        target.parent.mkdir(parents=True, exist_ok=True)
        target.write_text(text)


def main(source, output, *arguments):
    source, output = pathlib.Path(source).resolve(), pathlib.Path(output).resolve()
    records = [source / arguments[i + 1] for i, word in enumerate(arguments) if word == '--records']
    places = [source / word for i, word in enumerate(arguments) if word != '--records' and arguments[i - 1] != '--records']

    def below(folders, *endings):
        return [path for folder in folders for path in [folder, *sorted(folder.rglob('[!.]*'))] if path.suffix in endings]
    files = below(places, '.h', '.cpp')
    sources = Sources(files + below(records, '.h'))

    # Lists of headers, keyed by folder. The generated file records.cpp makes their types (`alone`), or their variables and
    # functions (`spaces`), available to scripts.
    alone, spaces = defaultdict(list), defaultdict(list)
    for path in files + below(records, '.h'):
        if path in files:
            classes = [] if path.suffix == '.h' else sources.classes[path] + sources.classes.get(path.with_suffix('.h'), [])
            once = '#pragma once\n' if path.suffix == '.h' else ''
            text = hooked(path.read_text(), sources, path.stem)
            head = f'{once}#include "engine/script/operation.h"\n#line 1 "{os.path.relpath(path, output.parent)}"\n'
            known = [] if path.suffix == '.h' else sources.enumerations.get(path.with_suffix('.h'), [])
            write(output / path.relative_to(source), head + text + members(classes) + enumerations(known))
        folder = path.relative_to(source).parts[0] if path in files else str(path.relative_to(source).parent)
        if path.suffix == '.h' and (path not in files or path.with_suffix('.cpp') not in files) \
                and (sources.classes[path] or sources.enumerations[path]):
            alone[folder].append(path)
        if any(sources.variables[path].values()) or (path in files and path.suffix == '.h' and 'KEEP_FOR_SCRIPTS' in text):
            spaces[folder].append(path)
    write(output / 'event_names.inc', event_names(files))
    folders = [each for each in places + [each for folder in records for each in [folder, *folder.rglob('*')]] if each.is_dir()]
    for folder in folders:
        headers, others = alone[str(folder.relative_to(source))], spaces[str(folder.relative_to(source))]
        write(output / folder.relative_to(source) / 'records.cpp', '#include "engine/script/operation.h"\n'
              '#include "engine/script/variables.h"\n#undef KEEP_FOR_SCRIPTS\n#define KEEP_FOR_SCRIPTS [[gnu::used]]\n'
              + ''.join(f'#include "{path.relative_to(source)}"\n' for path in dict.fromkeys(headers + others))
              + members([scope for path in headers for scope in sources.classes[path]])
              + enumerations([each for path in headers for each in sources.enumerations[path]]) + variables(others, sources))
    for path in below([output], '.h', '.cpp'):
        if path not in written:  # deletes copies whose source was moved or deleted, so that no file can include them
            path.unlink()


main(*sys.argv[1:])
