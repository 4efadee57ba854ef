#pragma once
// Mixes rows of pixels into a picture that nothing shines through.
#include "engine/color.h"

void blendRow(Color* to, int count, Color color);
void blendRow(Color* to, int count, const Color* from, Color tint);
