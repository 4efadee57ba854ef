#include "battle/units/GlobalBuff.h"

#include "engine/log.h"

std::string GlobalBuff::GetText() const { return notBuilt("GlobalBuff.GetText", std::string()); }
bool GlobalBuff::IsUseing() const { return notBuilt("GlobalBuff.IsUseing", false); }
void GlobalBuff::TryUseBuff(int, int) { notBuilt("GlobalBuff.TryUseBuff"); }

void InspireBuff::buy(int, int) { notBuilt("InspireBuff.buy"); }

void FocusBuff::buy(int, int) { notBuilt("FocusBuff.buy"); }
