#pragma once
#include <string>

#include "World.h"

void checkName(const World& world, const std::string& name);  // refuses what can't be a lord's
