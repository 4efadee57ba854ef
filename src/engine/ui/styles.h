#pragma once
// Shared styles from content/layouts/styles.xml: named colours, and attributes for each kind of control and each class.
#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/color.h"

namespace ui {

using Attributes = std::vector<std::pair<std::string, std::string>>;  // such as {"size", "600 400"}

class Styles {
public:
  void read(const std::filesystem::path& file);

  std::optional<Color> color(std::string_view text) const;  // `text`: "#RRGGBB", "#RRGGBBAA" or a name from styles.xml
  // Returns all attributes of a control: those of its kind, then those of its classes, then its own. Later values override
  // earlier ones.
  Attributes merged(std::string_view kind, const Attributes& own) const;
  bool has(std::string_view name) const { return styles_.contains(name); }

private:
  std::map<std::string, Color, std::less<>> colors_;
  std::map<std::string, Attributes, std::less<>> styles_;

  void add(Attributes& all, std::string_view name, int depth = 0) const;
};

}  // namespace ui
