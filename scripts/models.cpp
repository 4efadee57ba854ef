#include "models.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include <algorithm>
#include <cctype>
#include <map>
#include <set>
#include <string>

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/markup.h"
#include "engine/world/figure.h"
#include "engine/world/scene_builder.h"

namespace {

namespace fs = std::filesystem;
using world::Figure;

// The clips that battles play. Soldiers and generals must have them; their names can begin with other words, as in "guard_idle".
constexpr std::array battleClips{"idle", "run", "atk1", "die"};
constexpr float lowest = 1, highest = 10;  // possible heights of soldiers and generals in metres

bool isGeneral(const std::string& model) {
  return model.starts_with("actor/") && model.ends_with("_Low") && !model.starts_with("actor/cha_build_");  // except towers
}

bool fights(const std::string& model) {
  return isGeneral(model) || (model.starts_with("actor/") && (model.ends_with("_b") || model.ends_with("_r")));
}

class Check {
public:
  explicit Check(const fs::path& folder) : folder_(folder) {}

  void run() {
    std::set<std::string> names;
    for (const auto& entry : fs::recursive_directory_iterator(folder_, fs::directory_options::follow_directory_symlink))
      if (entry.is_regular_file()) names.insert(read(entry.path()));
    for (const auto& [name, figure] : figures_) checkInnerModels(name, *figure);
    for (const auto& name : names)
      if (const auto figure = fights(name) ? moving(name) : ""; !figure.empty()) checkFighter(name, figure);
    if (!problems_.empty()) throw std::runtime_error(fmt::format("some figures can't be used:\n{}", fmt::join(problems_, "\n")));
  }

private:
  fs::path folder_;
  std::map<std::string, std::shared_ptr<const Figure>> figures_;  // keys: names without the ending
  std::set<std::string> problems_;

  void complain(const std::string& file, std::string_view problem) {
    problems_.insert(fmt::format("  {}: {}", (folder_ / file).string(), problem));
  }

  // Reads a file if it is a figure. Returns the name of its model.
  std::string read(const fs::path& file) {
    const auto relative = file.lexically_relative(folder_);
    const auto name = fs::path(relative).replace_extension().string();
    std::string ending = file.extension().string();
    std::ranges::transform(ending, ending.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    if (ending != ".glb" && ending != ".gltf") return name;
    if (file.extension() != ".glb") {
      complain(relative, "the game ignores this file: export it as glTF Binary, with the ending .glb in small letters");
      return name;
    }
    if (fs::exists(folder_ / (name + ".xml")))
      complain(relative, "there is also an .xml file with this name: delete one of them");
    try {
      figures_[name] = std::make_shared<const Figure>(Figure::read(file));
    } catch (const markup::Unusable& problem) {
      complain(relative, problem.what());
    }
    return name;
  }

  // Returns the name of the figure whose clips move a model. Returns "" if it has no usable figure, or if its own file has clips.
  std::string moving(const std::string& name, int depth = 0) const {
    if (figures_.contains(name)) return name;
    pugi::xml_document document;
    document.load_file((folder_ / (name + ".xml")).c_str());
    if (document.select_node("//clip") || depth > 6) return "";
    for (const auto& use : document.select_nodes("//model[@of]"))
      if (const auto found = moving(use.node().attribute("of").value(), depth + 1); !found.empty()) return found;
    return "";
  }

  void checkInnerModels(const std::string& name, const Figure& figure) {
    for (const auto& part : figure.parts())
      if (!part.model.empty() && !figures_.contains(part.model) && !fs::exists(folder_ / (part.model + ".xml")))
        complain(name + ".glb",
                 fmt::format("the custom property \"model\" of {} names {}, but there is no such model: correct it", part.name,
                             part.model));
  }

  // Checks a soldier's or general's model, which can be a figure itself, or an .xml file that uses one.
  void checkFighter(const std::string& name, const std::string& figure) {
    const auto file = figure + ".glb";
    std::vector<std::string> clips, missing;
    for (const auto& clip : figures_[figure]->clips()) clips.push_back(clip.name);
    for (const std::string_view needed : battleClips) {
      const auto isNeeded = [&](std::string_view clip) { return clip.substr(clip.rfind('_') + 1) == needed; };
      if (std::ranges::none_of(clips, isNeeded)) missing.emplace_back(needed);
    }
    if (!missing.empty())
      complain(file, fmt::format("it lacks clips that battles need: {}. It has {}: add or rename clips", fmt::join(missing, ", "),
                                 clips.empty() ? "none" : fmt::format("only {}", fmt::join(clips, ", "))));

    Node* const model = world::SceneBuilder::model(name, engine().activeScene());
    if (!model) return complain(name + ".xml", "it isn't valid XML: correct the line that an earlier message names");
    if (auto* const animator = model->getBelow<world::Animator>()) animator->show();  // a figure at rest has another height
    const auto [low, high] = world::boundsOf(*model);
    if (const float height = high.y - low.y; height < lowest || height > highest)
      complain(file, fmt::format("as {} it is {:.3g} metres tall, but soldiers and generals must have {} to {}: scale it", name,
                                 height, lowest, highest));
    if (isGeneral(name) && !model->findDeep("general"))
      logs::warning(
          "{}: this general has no banner in battles, because it hangs on an object with the name \"general\": add an empty one",
          (folder_ / file).string());
    model->destroy();
  }
};

}  // namespace

void checkModels(const fs::path& folder) {
  engine().openScene("models");
  Check(folder).run();
}
