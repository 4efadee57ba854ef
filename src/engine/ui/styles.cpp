/*
 * Loads named colours and attribute lists from an XML file and combines the lists into the
 * attributes of one control. read() fills both maps, and the other methods only search them.
 * Attribute values stay text, in lists where a later entry outranks an earlier one, so the order
 * of insertion matters throughout.
 */
#include "engine/ui/styles.h"

#include "engine/log.h"
#include "engine/markup.h"
#include "engine/ui/attributes.h"

namespace ui {

void Styles::read(const std::filesystem::path& file) {
  colors_.clear();
  styles_.clear();
  const auto document = markup::read(file);
  // Both maps are already empty here, so a file that can't be read leaves no styles.
  if (!document) return;
  for (const auto& entry : document->document_element()) {
    const std::string name = entry.attribute("name").value();
    if (entry.name() == std::string_view("color")) {
      // The value may also name a colour from an earlier entry, because color() searches those
      // read so far.
      if (const auto color = this->color(entry.attribute("value").value())) colors_[name] = *color;
      else logs::error("{}: the colour {} has no value such as #RRGGBB", file.string(), name);
      continue;
    }
    Attributes& style = styles_[name];
    for (const auto& attribute : entry.attributes())
      if (!isAttribute(attribute.name()))
        markup::complain(file, entry, fmt::format("there is no attribute {}", attribute.name()));
      else if (attribute.name() != std::string_view("name"))  // `class` comes first, so that the others replace its attributes
        style.emplace(attribute.name() == std::string_view("class") ? style.begin() : style.end(), attribute.name(),
                      attribute.value());
  }
  // Needs a second pass, because an entry may extend a class that is defined further down.
  for (const auto& entry : document->document_element())
    if (const std::string base = entry.attribute("class").value(); !base.empty() && !has(base))
      markup::complain(file, entry, "there is no class " + base);
}

std::optional<Color> Styles::color(std::string_view text) const {
  if (text.starts_with('#')) return Color::parse(text);
  const auto named = colors_.find(text);
  return named == colors_.end() ? std::nullopt : std::optional(named->second);
}

// Adds an extended class before the class's own attributes, because read() stores `class` first.
// An unknown name adds nothing.
void Styles::add(Attributes& all, std::string_view name, int depth) const {
  const auto style = styles_.find(name);
  if (style == styles_.end() || depth > 8) return;  // the limit ends the recursion if classes extend each other in a circle
  for (const auto& [key, value] : style->second)
    if (key == "class") add(all, value, depth + 1);  // this class extends another class
    else all.emplace_back(key, value);
}

Attributes Styles::merged(std::string_view kind, const Attributes& own) const {
  Attributes all;
  add(all, kind);
  for (const auto& [key, value] : own)
    if (key == "class")
      for (const auto name : markup::words(value)) add(all, name);
  all.insert(all.end(), own.begin(), own.end());
  return all;
}

}  // namespace ui
