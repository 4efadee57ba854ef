#include "app/CommonTool.h"

#include <limits>
#include <map>
#include <regex>

#include "data/LanguageManager.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/script/table.h"
#include "engine/ui/text.h"

namespace {

struct TemporaryData : Component {
  std::map<DataIndex, std::any> _temporaryData;
};

const std::any* kept(const Node& node, DataIndex place) {
  const auto* data = node.get<TemporaryData>();
  if (!data) return nullptr;
  const auto at = data->_temporaryData.find(place);
  return at != data->_temporaryData.end() ? &at->second : nullptr;
}

// setTemporary() for scripts. Stores any value with a node. Nil deletes the stored value.
int keepForScript(lua_State* state) {
  auto* node = script::read<Node*>(state, 1);
  if (!node) throw script::ScriptError("setTemporary: the first argument must be a node");
  const auto keep = [&](auto value) { CommonTool::setTemporary(*node, script::read<DataIndex>(state, 2), std::move(value)); };
  switch (lua_type(state, 3)) {
    case LUA_TNONE:
    case LUA_TNIL: keep(std::any()); break;
    case LUA_TBOOLEAN: keep(script::read<bool>(state, 3)); break;
    case LUA_TNUMBER:
      if (!lua_isinteger(state, 3)) keep(script::read<double>(state, 3));
      else if (std::in_range<int>(lua_tointeger(state, 3))) keep(script::read<int>(state, 3));
      else keep(script::read<std::int64_t>(state, 3));
      break;
    case LUA_TSTRING: keep(script::read<std::string>(state, 3)); break;
    default: keep(script::Function(state, 3));
  }
  return 0;
}

int keptForScript(lua_State* state) {
  const auto* node = script::read<Node*>(state, 1);
  const auto* value = node ? kept(*node, script::read<DataIndex>(state, 2)) : nullptr;
  const auto push = [&]<class... T>(std::type_identity<T>...) {
    return ((std::any_cast<T>(value) && (script::push(state, *std::any_cast<T>(value)), true)) || ...);
  };
  using std::type_identity;
  return push(type_identity<int>(), type_identity<std::int64_t>(), type_identity<float>(), type_identity<double>(),
              type_identity<bool>(), type_identity<std::string>(), type_identity<script::Function>());
}

const bool exposed = [] {
  script::expose("CommonTool", typeid(void), nullptr, {"setTemporary", keepForScript, true});
  script::expose("CommonTool", typeid(void), nullptr, {"getTemporary", keptForScript, true});
  return true;
}();
const script::Table<void> tools{"CommonTool",
                                {{"RemoveAllChild",
                                  +[](Node* parent) {
                                    if (parent) parent->removeChildren();
                                  }},
                                 {"RemoveChild", +[](Node*, Node* child) { CommonTool::RemoveFromParent(child); }}}};

}  // namespace

void CommonTool::Reset(Node& node, glm::vec3 pos, glm::vec3 scale) {
  node.setScale(scale);
  node.setPosition(pos);
}

void CommonTool::RemoveFromParent(Node* obj, bool isDestroy) {
  if (!obj) return;
  obj->setParent(engine().activeScene());
  if (isDestroy) obj->destroy();
}

void CommonTool::SetString(ui::Text& t, std::string_view str) { t.setText(LanguageManager::GetTextByKey(str)); }

void CommonTool::SetAlpha(ui::Graphic& image, float alpha) { image.setAlpha(alpha); }

bool CommonTool::IsValidConfigKey(const std::string& configKey) { return !configKey.empty() && configKey != "0"; }

void CommonTool::setTemporary(Node& r, DataIndex t, std::any o) { r.getOrAdd<TemporaryData>()._temporaryData[t] = std::move(o); }

const std::any* CommonTool::temporary(const Node& r, DataIndex t) { return kept(r, t); }

int CommonTool::DateDiff(DateTime dateStart, DateTime dateEnd) { return (dateEnd.Date() - dateStart.Date()).Days(); }

TimeSpan CommonTool::ToTimeSpan(const std::string& str) {
  static const std::regex clock(R"(\s*(-)?(?:(\d{1,8})\.)?(\d{1,2}):(\d{1,2})(?::(\d{1,2})(?:\.(\d{1,7}))?)?\s*)");
  static const std::regex days(R"(\s*(-)?(\d{1,8})\s*)");
  std::smatch part;
  if (!std::regex_match(str, part, clock) && !std::regex_match(str, part, days)) return {};
  const auto number = [&](std::size_t i) { return i < part.size() && part[i].matched ? std::stoll(part[i]) : 0; };
  constexpr auto mostDays = std::numeric_limits<std::int64_t>::max() / ticksPerDay - 1;
  if (number(2) > mostDays || number(3) > 23 || number(4) > 59 || number(5) > 59) return {};
  const auto fraction = part.size() > 6 ? part.str(6) : "";
  const auto ticks = number(2) * ticksPerDay + number(3) * ticksPerHour + number(4) * ticksPerMinute +
                     number(5) * ticksPerSecond + std::stoll("0" + fraction + std::string(7 - fraction.size(), '0'));
  return {part[1].matched ? -ticks : ticks};
}

std::string CommonTool::GetetDeviceIMEI() { return device().call("getImei"); }
