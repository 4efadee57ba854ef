#pragma once
// Opens the scene of a developer tool instead of the game: ./run --scene modelScene or ./run --scene battleTest
#include <string>

void startToolScene(std::string name);
