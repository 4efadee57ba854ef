#pragma once
// Loads skills that aren't in the design tables yet. A developer can write them into content/config/ConfigSkill.txt, a JSON
// object with a row for each skill id. Only a test uses these functions so far.
#include <map>
#include <string>

#include "data/tables/skills.h"

namespace SkillConfigMap {

using Sheet = std::map<std::string, ConfigSkill>;

Sheet LoadSheet(const std::string& name);  // logs an error and returns an empty sheet if the file is missing or invalid
const Sheet& mConfigSkillData();           // loads the skills if they aren't loaded yet

}  // namespace SkillConfigMap
