/*
 * Turns a JSON sheet into a map of skill rows by id and keeps the skills in a static sheet, which
 * is read again on later calls while it is empty.
 */
#include "tools/editors/SkillConfigMap.h"

#include <nlohmann/json.hpp>

#include "battle/view/GameConfigManager.h"
#include "engine/log.h"

SkillConfigMap::Sheet SkillConfigMap::LoadSheet(const std::string& name) try {
  // A missing file becomes empty text, which parse rejects with an exception, so it ends in the
  // catch below.
  const auto rows = nlohmann::json::parse(GameConfigManager::ImportConfig(name).value_or(""));
  Sheet sheet;
  for (const auto& [id, row] : rows.items())
    fields::eachNamed(sheet[id], [&row](std::string_view column, auto& value) { value = row.value(std::string(column), value); });
  return sheet;
} catch (const nlohmann::json::exception& problem) {
  logs::error("put the sheet into content/config/{}.txt as JSON: {}", name, problem.what());
  return {};
}

const SkillConfigMap::Sheet& SkillConfigMap::mConfigSkillData() {
  static Sheet sheet;
  if (sheet.empty()) sheet = LoadSheet("ConfigSkill");
  return sheet;
}
