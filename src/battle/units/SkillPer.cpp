#include "battle/units/SkillPer.h"

#include "engine/log.h"

bool SkillPer::IsCanTrriger(bool) const { return notBuilt("SkillPer.IsCanTrriger", false); }
