#pragma once
// A place on the maps of the exile armies that a member has shared with the clan:
// "<color=#..><<?Jump*name(map)*kind*id*</color>".
#include <string>

namespace PlaceLink {

enum Kind { City = 1, Treasure = 2 };

bool isOne(const std::string& text);
void follow(const std::string& text);  // nothing happens where it can't be read

}  // namespace PlaceLink
