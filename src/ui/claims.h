#pragma once
// Buttons and texts for awards that the player can claim when he has reached a certain count, such as five victories.
#include <cstdint>
#include <string>

#include "ui/controls.h"

enum class EGetState { 不可领取 = 0, 可领取 = 1, 已领取 = 2 };

constexpr EGetState claimState(bool claimed, std::int64_t count, std::int64_t needed) {
  return claimed ? EGetState::已领取 : count >= needed ? EGetState::可领取 : EGetState::不可领取;
}

void showClaimButton(const Button& button, const Text& caption, EGetState state);  // enabled only if claimable

std::string amountOf(std::int64_t has, std::int64_t needed);  // "3/5"; the first number is red if it is too low
std::string amountOf(std::int64_t has, std::int64_t of, bool fallsShort);
