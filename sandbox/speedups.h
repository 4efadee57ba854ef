/*
 * Declares the gold price for skipping a waiting time in milliseconds.
 */
#pragma once
#include <cstdint>

std::int64_t goldToSkip(std::int64_t milliseconds);
