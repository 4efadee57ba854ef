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

const bool named = script::expose<DataIndex>("DataIndex");

struct TemporaryData : Component {
  std::map<DataIndex, std::any> _temporaryData;
};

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

void CommonTool::SetAlpha(ui::Graphic& image, float alpha) {
  image.setAlpha(alpha);
}

bool CommonTool::IsValidConfigKey(const std::string& configKey) {
  return !configKey.empty() && configKey != "0";
}

void CommonTool::setTemporary(Node& r, DataIndex t, std::any o) { r.getOrAdd<TemporaryData>()._temporaryData[t] = std::move(o); }

const std::any* CommonTool::temporary(const Node& r, DataIndex t) {
  const auto* data = r.get<TemporaryData>();
  const auto at = data ? data->_temporaryData.find(t) : decltype(data->_temporaryData.end()){};
  return data && at != data->_temporaryData.end() ? &at->second : nullptr;
}

int CommonTool::DateDiff(DateTime dateStart, DateTime dateEnd) {
  return (dateEnd.Date() - dateStart.Date()).Days();
}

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

std::string CommonTool::GetetDeviceIMEI() {
  return device().call("getImei").value_or("");
}

