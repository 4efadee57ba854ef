#pragma once
// A place on the maps of the exile armies that a member has shared with the clan: "<color=#..>*<<?Jump*name(map)*kind*id*".
#include <string>

namespace PlaceLink {

bool isOne(const std::string& text);
void follow(const std::string& text);  // nothing happens where it can't be read

}  // namespace PlaceLink
