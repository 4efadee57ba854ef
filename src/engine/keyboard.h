#pragma once
// A real one: fields may take it unasked. That of a phone would cover the screen.
bool hasKeyboard();
