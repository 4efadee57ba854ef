#!/usr/bin/env python3
"""Writes a C++ struct for each layout, with a member for each control. The layout's screen inherits the struct:
`class Page_Mail : public layout::Page_Mail<>`.

usage: controls.py LAYOUTS [OUTPUT_FOLDER]     without a folder it only checks the layouts

An element is a control if its name contains an underscore, is unique in its screen, row or widget, and isn't the name of
another layout. The control's type depends on the element's tag, or on one of these attributes:
  row="SolMail"        a template for the rows of a list; each row has the class SolMail
  widget="MailReader"  a part of the screen; it has the class MailReader
  as="Countdown"       a special control from src/ui/Countdown.h; further words are passed to its constructor
Controls inside a row or widget belong to the struct of its class, such as layout::SolMail. For row="" or widget="", no struct is
written: the C++ code looks up the controls itself. All parents of a control need names, because the names form the control's
path.
"""
import pathlib
import re
import sys
import xml.etree.ElementTree as xml
from collections import Counter

KINDS = {'text': 'Text', 'image': 'Image', 'button': 'Button', 'tab': 'Toggle', 'toggle': 'Toggle', 'progress': 'Slider',
         'slider': 'Slider', 'input': 'Input', 'scroll': 'ScrollRect', 'scrollbar': 'Scrollbar', 'dropdown': 'Dropdown',
         'raw': 'RawImage'}
PLAIN = {*KINDS.values(), 'Tran'}


def class_of(element):
    """Returns the class of a row or widget: '' if it needs no struct. Returns None for other elements."""
    return element.get('row', element.get('widget'))


def controls_of(root, classes=frozenset()):
    """Returns the controls of one class as (element, name, path, C++ type), and (class, element) of inner rows and widgets."""
    found, parts = [], []

    # path: names of the parents; None inside a special control such as Countdown, because its children aren't controls
    def visit(element, path):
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
    """Returns the C++ struct of a class, after the structs of its inner rows and widgets."""
    controls, parts = controls_of(root, classes)
    text = ''.join(struct(own, part, classes) for own, part in parts if own not in classes)
    if not controls or not name:
        return text
    text += f'template <class Base = UIBase>\nstruct {name} : Base {{\n  using Base::Base;\n'
    for element, control, path, type_ in controls:
        if '<' in path:
            sys.exit(f'{name}.{control} has no valid path ({path}): give its parent a name, or move it')
        more = ''.join(f', "{word}"' for word in element.get('as', '').split()[1:])
        text += f'  {type_} {control}{{this, "{path}"{more}}};\n'
    return text + '};\n\n'


def parse(path):
    try:
        return xml.parse(path).getroot()
    except (xml.ParseError, ValueError) as error:  # ValueError: a declared encoding such as GBK
        line, column = getattr(error, 'position', (1, 0))
        is_utf8 = isinstance(error, xml.ParseError) and '\ufffd' not in path.read_text('utf-8', 'replace')
        advice = '' if is_utf8 else '. Save the file with the encoding UTF-8'
        sys.exit(f'{path}:{line}:{column + 1}: error: {str(error).partition(":")[0]}{advice}')


def main(layouts, output=None):
    files = sorted(pathlib.Path(layouts).glob('[!.~]*.xml'))
    classes = {path.stem for path in files}  # classes that have their own layout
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
