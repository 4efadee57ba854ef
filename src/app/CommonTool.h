#pragma once
// Small helpers for screens.
#include <any>
#include <string>
#include <string_view>

#include "engine/date_time.h"
#include "engine/node.h"

namespace ui {
class Graphic;
class Text;
}  // namespace ui

// Keys for values that are stored with a node.
enum class DataIndex { ONE, TWO, THREE, FOUR, FIVE, ScrollOne, ScrollTwo };

class CommonTool {
public:
  static void Reset(Node& node, glm::vec3 pos = glm::vec3(0), glm::vec3 scale = glm::vec3(1));  // keeps the rotation

  static void RemoveFromParent(Node* obj, bool isDestroy = true);  // `isDestroy` false: moves `obj` to the scene's root
  static void RemoveAllChild(Node& parent) { parent.removeChildren(); }

  static void SetString(ui::Text& t, std::string_view str);  // shows the localised text that has the key `str`
  static void SetAlpha(ui::Graphic& image, float alpha);
  static bool IsValidConfigKey(const std::string& configKey);  // false for "" and "0", which mean "none" in tables

  // Stores values with a node. getTemporary<int>(node, DataIndex::ONE) returns 0 if the value is missing or has another type.
  static void setTemporary(Node& r, DataIndex t, std::any o);
  template <class T>
  static T getTemporary(const Node& r, DataIndex t) {
    const auto* value = std::any_cast<T>(temporary(r, t));
    return value ? *value : T{};
  }

  static int DateDiff(DateTime dateStart, DateTime dateEnd);  // in calendar days
  // Reads "[-][days.]hours:minutes[:seconds[.fraction]]" or a number of days. Returns 0 for anything else.
  static TimeSpan ToTimeSpan(const std::string& str);

  static std::string GetetDeviceIMEI();

private:
  static const std::any* temporary(const Node& r, DataIndex t);
};
