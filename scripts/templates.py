#!/usr/bin/env python3
"""Writes source files that instantiate a template for each struct of a header: `template struct Codec<...>;` for messages,
`template class DataConfigDictionary<...>;` for tables.

usage: templates.py SOURCE_FOLDER OUTPUT_FOLDER FOLDER...

Each header gets a source file at the same path in the output folder. Unchanged files aren't written, to avoid rebuilds.
"""
import pathlib
import re
import sys

# Each row contains a regex that finds types in a header, the line that instantiates the template for a type, and the header that
# defines the template.
KINDS = [
    (re.compile(r'^struct (\w+)(?: : EmptyMessage<|(?: [^{;]*)?\{\s*static constexpr EProtocolId ProtocolId\b)', re.M),
     'template struct Codec<{}>;', 'protocol/codec.h'),
    (re.compile(r'^[^/\n]*\bDataConfigDictionary<(\w+)>', re.M), 'template class DataConfigDictionary<{}>;', 'data/read_table.h'),
]


def main(source, output, *folders):
    source, output = pathlib.Path(source), pathlib.Path(output)
    for header in (header for folder in folders for header in sorted((source / folder).rglob('[!.]*.h'))):
        text, name = header.read_text(), header.relative_to(source)
        lines = [f'#include "{name}"\n']
        for pattern, line, body in KINDS:
            if types := dict.fromkeys(pattern.findall(text)):
                lines += [f'#include "{body}"\n'] + [line.format(type_) + '\n' for type_ in types]
        target = output / name.with_suffix('.cpp')
        target.parent.mkdir(parents=True, exist_ok=True)
        text = ''.join(lines) if len(lines) > 1 else ''
        if not target.exists() or target.read_text() != text:
            target.write_text(text)


main(*sys.argv[1:])
