#pragma once
// A scene of a developer's tool in place of the game: ./run --scene modelScene, ./run --scene battleTest
#include <string>

void startToolScene(std::string name);
