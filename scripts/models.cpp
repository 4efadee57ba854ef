#include "models.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include <algorithm>
#include <map>
#include <set>
#include <string>

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/markup.h"
#include "engine/sprite_file.h"
#include "engine/world/figure.h"
#include "engine/world/scene_builder.h"

namespace {

namespace fs = std::filesystem;
using world::Figure;

// The clips that battles play. Soldiers and generals must have them; their names can begin with other words, as in "guard_idle".
constexpr std::array battleClips{"idle", "run", "atk1", "die"};
constexpr int largestTexture = 2048;  // in pixels

struct Heights {  // in metres
  float least, most;
};
constexpr Heights inBattles{1, 10}, onStages{6, 30};

// Kinds of the models in the folder "actor". All others are generals and lords on stages.
bool isTower(std::string_view model) { return model.starts_with("actor/cha_build_"); }
bool isGeneral(std::string_view model) { return model.ends_with("_Low"); }  // in battles
bool fights(std::string_view model) { return isGeneral(model) || model.ends_with("_b") || model.ends_with("_r"); }

// Returns true for a figure from a file in which z points up: its feet are at the origin, and its head is in front of it.
bool lies(glm::vec3 low, glm::vec3 high) {
  const glm::vec3 size = high - low;
  return size.z > size.y && low.y < std::min(low.z, 0.0f) - 0.05f * size.z;
}

class Check {
public:
  explicit Check(const fs::path& folder) : folder_(folder) {}

  void run() {
    for (const auto& entry : fs::recursive_directory_iterator(folder_, fs::directory_options::follow_directory_symlink))
      if (entry.is_regular_file()) read(entry.path());
    for (const auto& [name, figure] : figures_) checkFigure(name, *figure);
    for (const auto& name : names_) {
      if (!name.starts_with("actor/") || isTower(name)) continue;
      if (isGeneral(name)) checkConfig(name);
      if (const auto figure = moving(name); !figure.empty()) checkPerson(name, figure);
    }
    if (!problems_.empty()) throw std::runtime_error(fmt::format("some figures can't be used:\n{}", fmt::join(problems_, "\n")));
  }

private:
  fs::path folder_;
  std::set<std::string> names_;                                   // of all models
  std::map<std::string, std::shared_ptr<const Figure>> figures_;  // keys: names without the ending
  std::set<std::string> problems_;

  void complain(const std::string& file, std::string_view problem) {
    problems_.insert(fmt::format("  {}: {}", (folder_ / file).string(), problem));
  }

  // Adds a model to names_ and figures_. Ignores other files, such as backups of editors.
  void read(const fs::path& file) {
    const auto relative = file.lexically_relative(folder_);
    const auto name = fs::path(relative).replace_extension().string();
    const auto ending = fileTypeOf(file);
    if (file.filename().string().starts_with('.')) return;  // macOS adds such files, also with the ending .glb
    if (file.extension() == ".xml") names_.insert(name);
    if (ending != ".glb" && ending != ".gltf") return;
    if (file.extension() != ".glb")
      return complain(relative, "the game ignores this file: export it as glTF Binary, with the ending .glb in small letters");
    if (fs::exists(folder_ / (name + ".xml")))
      complain(relative, "there is also an .xml file with this name: delete one of them");
    try {
      figures_[name] = std::make_shared<const Figure>(Figure::read(file));
      names_.insert(name);
    } catch (const markup::Unusable& problem) {
      complain(relative, problem.what());
    }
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

  void warn(const std::string& file, std::string_view problem) { logs::warning("{}: {}", (folder_ / file).string(), problem); }

  void checkFigure(const std::string& name, const Figure& figure) {
    const auto file = name + ".glb";
    std::vector<std::string> copies;
    for (const auto& clip : figure.clips())
      if (const auto first = world::withoutCopyNumber(clip.name);
          first != clip.name && std::ranges::count(figure.clips(), first, &world::Animator::Clip::name) > 0)
        copies.push_back(clip.name);
    if (!copies.empty())
      warn(file, fmt::format("the game never plays {}, because there are clips without these numbers, too: "
                             "give the tracks of one clip the same name",
                             fmt::join(copies, ", ")));
    std::set<const Texture*> textures;
    for (const auto& part : figure.parts()) {
      if (!part.model.empty() && !figures_.contains(part.model) && !fs::exists(folder_ / (part.model + ".xml")))
        complain(file, fmt::format("the custom property \"model\" of {} names {}, but there is no such model: correct it",
                                   part.name, part.model));
      for (const auto& [material, color, surface] : part.materials)
        if (const auto* texture = surface->textures.empty() ? nullptr : surface->textures[0].get();
            texture && textures.insert(texture).second && std::max(texture->size().x, texture->size().y) > largestTexture)
          warn(file, fmt::format("the texture of {} has {} x {} pixels, so the game stops for a moment when it appears: "
                                 "scale it to {} or less",
                                 material, texture->size().x, texture->size().y, largestTexture));
    }
  }

  void checkConfig(const std::string& general) {
    const auto name = fmt::format("config/cfg_{}.txt", general.substr(6, general.size() - 10));  // without "actor/" and "_Low"
    if (const auto file = folder_.parent_path() / name; !fs::exists(file))
      logs::warning("{}: this file is missing, so the general fights without soldiers: copy cfg_battle_general_1.txt",
                    file.string());
  }

  void checkClips(const std::string& file, const Figure& figure) {
    std::vector<std::string> clips, missing;
    for (const auto& clip : figure.clips()) clips.push_back(clip.name);
    for (const std::string_view needed : battleClips) {
      const auto isNeeded = [&](std::string_view clip) { return clip.substr(clip.rfind('_') + 1) == needed; };
      if (std::ranges::none_of(clips, isNeeded)) missing.emplace_back(needed);
    }
    if (!missing.empty())
      complain(file, fmt::format("it lacks clips that battles need: {}. It has {}: add or rename clips", fmt::join(missing, ", "),
                                 clips.empty() ? "none" : fmt::format("only {}", fmt::join(clips, ", "))));
  }

  // Checks the model of a soldier, general or lord, which can be a figure itself, or an .xml file that uses one.
  void checkPerson(const std::string& name, const std::string& figure) {
    const auto file = figure + ".glb";
    if (fights(name)) checkClips(file, *figures_[figure]);
    Node* const model = world::SceneBuilder::model(name, engine().activeScene());
    if (!model) return complain(name + ".xml", "it isn't valid XML: correct the line that an earlier message names");
    if (auto* const animator = model->getBelow<world::Animator>()) animator->show();  // a figure at rest has another height
    const auto [low, high] = world::boundsOf(*model);
    const auto [least, most] = fights(name) ? inBattles : onStages;
    const float height = high.y - low.y;
    std::string problem;
    if (low == high) problem = "shows nothing: export its meshes, too";
    else if (lies(low, high)) problem = "lies on the ground: export it so that y points up (in Blender: \"+Y Up\")";
    else if (height < least || height > most)
      problem = fmt::format("is {:.3g} metres tall, but {} must have {} to {}: scale it", height,
                            fights(name) ? "soldiers and generals in battles" : "generals on stages", least, most);
    if (!problem.empty()) {
      problem = fmt::format("as {} it {}", name, problem);
      fights(name) ? complain(file, problem) : warn(file, problem);
    }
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
