#pragma once
// Blends a row of pixels onto an opaque image.
#include "engine/color.h"

void blendRow(Color* to, int count, Color color);
void blendRow(Color* to, int count, const Color* from, Color tint);
