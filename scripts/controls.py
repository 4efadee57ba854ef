#!/usr/bin/env python3
"""Writes the controls of each layout as a struct, from which its screen begins: `class Page_Mail : public layout::Page_Mail<>`.

usage: controls.py LAYOUTS [OUTPUT_FOLDER]     without a folder it only checks them

A control is whatever has a name with an underscore, once in its layout, that isn't the name of another layout. Its type follows
from the element, or from what the element says beyond that:
  row="SolMail"      a row's template, with the class of the rows
  widget="MailReader"  a part with a class of its own
  as="Countdown"     a control with more to it, from src/ui/Countdown.h; further words go to its constructor
What stands inside a row or a widget are the controls of that class, layout::SolMail. An empty row or widget has a class that
lists its controls itself. Whoever holds a control needs a name, too, for its path.
"""
import pathlib
import re
import sys
import xml.etree.ElementTree as xml
from collections import Counter

KINDS = {'text': 'Text', 'image': 'Image', 'button': 'Button', 'tab': 'Toggle', 'toggle': 'Toggle', 'progress': 'Slider',
         'slider': 'Slider', 'input': 'Input', 'scroll': 'ScrollRect', 'dropdown': 'Dropdown', 'raw': 'RawImage'}
PLAIN = {*KINDS.values(), 'Tran'}


def class_of(element):
    """What the element says of its class: none, '' where that lists its controls itself."""
    return element.get('row', element.get('widget'))


def controls_of(root, classes=frozenset()):
    """The controls of one class: their elements, with name, path and C++ type; and the elements of other classes."""
    found, parts = [], []

    def visit(element, path):  # none below a control that has more to it
        for child in element:
            name = child.get('name') or (child.get('layout') if child.tag == 'use' else '')
            inner = path + [name or f'<{child.tag}>'] if path is not None else None
            own, kind = class_of(child), child.get('as', '')
            if own is not None and child.tag != 'use':
                parts.append((own, child))
            if inner and '_' in name and name.isidentifier() and name not in classes and own != name and own != '':
                if own is not None:
                    type_ = f'{"RowTemplate" if child.get("row") else "Widget"}<::{own}>'
                else:
                    type_ = kind.split()[0] if kind else 'Tran' if name.startswith('Tran_') else KINDS.get(child.tag, 'Tran')
                found.append((child, name, '/'.join(inner), type_))
            if own is None and child.tag != 'use':
                visit(child, inner if not kind or kind in PLAIN else None)
    visit(root, [])
    times = Counter(name for _, name, _, _ in found)
    return [each for each in found if times[each[1]] == 1], parts


def struct(name, root, classes):
    """Its own text, behind that of the classes inside."""
    controls, parts = controls_of(root, classes)
    text = ''.join(struct(own, part, classes) for own, part in parts if own not in classes)
    if not controls or not name:
        return text
    text += f'template <class Base = UIBase>\nstruct {name} : Base {{\n  using Base::Base;\n'
    for element, control, path, type_ in controls:
        if '<' in path:
            sys.exit(f'{name}.{control} can\'t be found at {path}: give what it stands in a name, or place it elsewhere')
        more = ''.join(f', "{word}"' for word in element.get('as', '').split()[1:])
        text += f'  {type_} {control}{{this, "{path}"{more}}};\n'
    return text + '};\n\n'


def parse(path):
    try:
        return xml.parse(path).getroot()
    except xml.ParseError as error:
        line, column = error.position
        sys.exit(f'{path}:{line}:{column + 1}: error: {error.msg.partition(":")[0]}')


def main(layouts, output=None):
    files = sorted(pathlib.Path(layouts).glob('*.xml'))
    classes = {path.stem for path in files}  # with a layout of their own
    for path in files:
        root = parse(path)
        text = struct(root.get('widget', path.stem), root, classes) if root.tag != 'styles' else ''
        named = sorted(set(re.findall(r'<::(\w+)>', text)))
        includes = ['UIBase', *sorted({element.get('as').split()[0] for element in root.iter() if element.get('as')} - PLAIN)]
        text = ('#pragma once\n' + ''.join(f'#include "ui/{each}.h"\n' for each in includes) + ''.join(f'class {each};\n' for each in named)
                + '\nnamespace layout {\n\n' + text + '}  // namespace layout\n')
        if not output:
            continue
        target = pathlib.Path(output) / f'{path.stem}.h'
        target.parent.mkdir(parents=True, exist_ok=True)
        if not target.exists() or target.read_text() != text:
            target.write_text(text)


if __name__ == '__main__':
    main(*sys.argv[1:])
