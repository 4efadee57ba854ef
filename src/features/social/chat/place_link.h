#pragma once
// Chat link to a place on the exile maps, which a player has shared with his clan:
// "<color=#..><<?Jump*name(map)*kind*id*</color>".
#include <string>

namespace PlaceLink {

enum Kind { City = 1, Treasure = 2 };

bool isOne(const std::string& text);
void follow(const std::string& text);  // ignores invalid links

}  // namespace PlaceLink
