#pragma once
// Links in chat messages. With such a link, a player shows his clan a base or a treasure on an exile map. The format is
// "<color=#..><<?Jump*name(map)*kind*id*</color>".
#include <string>

namespace PlaceLink {

enum Kind { City = 1, Treasure = 2 };

bool isLink(const std::string& text);
void follow(const std::string& text);  // shows the linked base or treasure on its map; ignores invalid links

}  // namespace PlaceLink
