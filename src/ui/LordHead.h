/*
 * Picks the sprites for a portrait from the head index and the VIP level and sets them on images
 * that LordHead only refers to.
 */
#pragma once
// Shows a player's portrait. VIPs have a different frame.
#include "resources/LoadSpriteManager.h"
#include "ui/UIBase.h"

inline const char* lordHead(std::int32_t headIndex) { return headIndex != 0 ? "ui_head_nvzhu" : "ui_head_nanzhu"; }

struct LordHead {
  const Image &frame, &head, &vip;

  void show(std::int32_t headIndex, std::int32_t vipLevel) const {
    auto& sprites = MainManager::LoadSprite();
    sprites.setImageSprite(*frame, vipLevel > 0 ? "ui_zjm_hytxk" : "ui_zjm_pttxk");
    sprites.setImageSprite(*head, lordHead(headIndex));
    // Level 0 or lower turns the vip image gray.
    UIBase::ChangeSpriteToGray(*vip, vipLevel < 1);
  }
};
