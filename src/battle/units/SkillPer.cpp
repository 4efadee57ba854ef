/*
 * Decides by a random draw whether a hit causes a buff.
 */
#include "battle/units/SkillPer.h"

#include "app/random.h"

bool SkillPer::IsCanTrriger(bool critical) const { return critical == crit && Util::Random(0, 10000) < per; }
