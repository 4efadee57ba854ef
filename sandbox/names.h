#pragma once
#include <string>

#include "World.h"

void checkName(const World& world, const std::string& name);  // refuses a name that is too short, too long or already used
