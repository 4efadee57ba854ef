#include "data/global_constants.h"

#include "data/ConfigUtil.h"
#include "data/tables/globals.h"
#include "engine/format.h"
#include "engine/split.h"

namespace {
}

const GlobalConfig* UIDataManager::GetEGlobalDataAll(EGlobalId id) { return ConfigUtil::mGlobalConfigData.find(id); }

std::string UIDataManager::GetEGlobalData(EGlobalId id) {
  const auto* constant = GetEGlobalDataAll(id);
  return constant ? constant->Value : "";
}

std::string UIDataManager::GetGlobalConfigData(EGlobalId id) {
  const auto* constant = ConfigUtil::mGlobalConfigData[id];
  return constant ? constant->Value : "";
}

int UIDataManager::constant(EGlobalId id) { return parseInt(GetGlobalConfigData(id)).value_or(0); }

std::vector<float> UIDataManager::GetGlobalConfigDataList(EGlobalId id) {
  std::vector<float> numbers;
  const auto text = GetGlobalConfigData(id);
  for (const auto part : split(text, '|')) numbers.push_back(float(parseDouble(part).value_or(0)));
  return numbers;
}
