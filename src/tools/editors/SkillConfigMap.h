#pragma once
// The skills as a designer's sheet has them, before they are in the tables: the text "ConfigSkill", in JSON, a row for each id.
#include <map>
#include <string>

#include "data/tables/skills.h"

namespace SkillConfigMap {

using Sheet = std::map<std::string, ConfigSkill>;

Sheet LoadSheet(const std::string& name);  // empty, and logged, where it is missing or spoilt
const Sheet& mConfigSkillData();           // read once

}  // namespace SkillConfigMap
