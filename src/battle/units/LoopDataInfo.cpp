/*
 * Update() only passes its own name to notBuilt() and changes no field.
 */
#include "battle/units/LoopDataInfo.h"

#include "engine/log.h"

void LoopDataInfo::Update() { notBuilt("LoopDataInfo.Update"); }
