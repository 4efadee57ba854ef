#pragma once
// How a player would close the panel that lies on top inside a screen: by its cross, else by its "no" or a tap beside it.
// None where no panel is open.
#include "engine/node.h"

Node* wayOutOfPanel(Node& screen);
