#pragma once
// Small conventions of the screens.
#include <any>
#include <string>
#include <string_view>

#include "engine/date_time.h"
#include "engine/node.h"

namespace ui {
class Graphic;
class Text;
}  // namespace ui

// Places for values that are kept with a node.
enum class DataIndex { ONE, TWO, THREE, FOUR, FIVE, ScrollOne, ScrollTwo };

class CommonTool {
public:
  static void Reset(Node& node, glm::vec3 pos = glm::vec3(0), glm::vec3 scale = glm::vec3(1));  // its rotation stays

  static void RemoveFromParent(Node* obj, bool isDestroy = true);  // a kept one moves to the root of the scene
  static void RemoveAllChild(Node& parent) { parent.removeChildren(); }

  static void SetString(ui::Text& t, std::string_view str);  // the localised text of a key
  static void SetAlpha(ui::Graphic& image, float alpha);
  static bool IsValidConfigKey(const std::string& configKey);  // tables say "0" where there is none

  // Values by place: getTemporary<int>(node, DataIndex::ONE) is 0 where there is none, or one of another type.
  static void setTemporary(Node& r, DataIndex t, std::any o);
  template <class T>
  static T getTemporary(const Node& r, DataIndex t) {
    const auto* value = std::any_cast<T>(temporary(r, t));
    return value ? *value : T{};
  }

  static int DateDiff(DateTime dateStart, DateTime dateEnd);  // calendar days
  static TimeSpan ToTimeSpan(const std::string& str);         // "[-][days.]hours:minutes[:seconds[.part]]", or days; else 0

  static std::string GetetDeviceIMEI();

private:
  static const std::any* temporary(const Node& r, DataIndex t);
};
