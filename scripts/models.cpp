#include "models.h"

#include <fmt/format.h>

#include <algorithm>
#include <map>
#include <string>

#include "engine/markup.h"
#include "engine/world/figure.h"

namespace {

namespace fs = std::filesystem;
using world::Figure;

// The clips that battles play. Soldiers and generals must have them; their names can begin with other words, as in "guard_idle".
constexpr std::array battleClips{"idle", "run", "atk1", "die"};

bool fights(const std::string& model) {
  return model.starts_with("actor/") && (model.ends_with("_b") || model.ends_with("_r") || model.ends_with("_Low"));
}

struct Models {
  fs::path folder;
  std::map<std::string, std::shared_ptr<const Figure>> figures;  // keys: names without the ending

  bool has(const std::string& name) const { return figures.contains(name) || fs::exists(folder / (name + ".xml")); }

  // Returns the name of the figure whose clips move a model. Returns "" if it has no figure, or if its own file has clips.
  std::string moving(const std::string& name, int depth = 0) const {
    if (figures.contains(name)) return name;
    pugi::xml_document document;
    document.load_file((folder / (name + ".xml")).c_str());
    if (document.select_node("//clip") || depth > 20) return "";
    for (const auto& use : document.select_nodes("//model[@of]"))
      if (const auto found = moving(use.node().attribute("of").value(), depth + 1); !found.empty()) return found;
    return "";
  }
};

}  // namespace

void checkModels(const fs::path& folder) {
  Models models{folder, {}};
  std::vector<std::string> names;
  const auto complain = [&](const std::string& figure, std::string_view problem) {
    throw std::runtime_error(fmt::format("{}: {}", (folder / (figure + ".glb")).string(), problem));
  };
  for (const auto& entry : fs::recursive_directory_iterator(folder, fs::directory_options::follow_directory_symlink)) {
    const auto name = names.emplace_back(entry.path().lexically_relative(folder).replace_extension().string());
    if (entry.path().extension() != ".glb") continue;
    if (fs::exists(folder / (name + ".xml"))) complain(name, "there is also an .xml file with this name");
    try {
      models.figures[name] = std::make_shared<const Figure>(Figure::read(entry.path()));
    } catch (const markup::Unusable& problem) {
      complain(name, problem.what());
    }
  }
  for (const auto& [name, figure] : models.figures)
    for (const auto& part : figure->parts())
      if (!part.model.empty() && !models.has(part.model))
        complain(name, fmt::format("the node {} names the model {}, which doesn't exist", part.name, part.model));
  for (const auto& name : names) {
    const auto figure = fights(name) ? models.moving(name) : "";
    if (figure.empty()) continue;
    for (const std::string_view needed : battleClips) {
      const auto isNeeded = [&](const auto& clip) { return clip.name.substr(clip.name.rfind('_') + 1) == needed; };
      if (std::ranges::none_of(models.figures[figure]->clips(), isNeeded))
        complain(figure, fmt::format("it has no clip {}, but {} needs it for battles", needed, name));
    }
  }
}
