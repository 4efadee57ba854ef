#pragma once
// Card for a challenge, with the remaining attempts, or for a barbarian tribe, with the player's progress against it.
#include "engine/date_time.h"
#include "features/challenges/SectionCard.h"

struct ConfigBarbarianSection;
struct ConfigChallengeSection;

// Finds out if a challenge is open today. If so, `checkAgainAt` is the next midnight, otherwise the beginning of the challenge's
// next open day.
struct OpenDays {
  OpenDays(const ConfigChallengeSection& section, DateTime now);

  bool open = false;
  DateTime checkAgainAt{0};
};

class SolCelticFrost : public SectionCard {
public:
  void InitData(const ConfigBarbarianSection& config);
  void SetData(const ConfigChallengeSection& Section);

private:
  // Marks on the card. Img_redbian: victories give double points today. Img_bluebian: the challenge is open today.
  Image Img_redbian{this, "Img_redbian"}, Img_bluebian{this, "Img_bluebian"};
  Tran Tran_AutumnArea{this, "Tran_AutumnArea"};
  Text Txt_nowState{this, "Tran_AutumnArea/Txt_nowState"}, Txt_slider{this, "Tran_AutumnArea/Txt_slider"};
  Slider Sld_forstslider{this, "Tran_AutumnArea/Sld_forstslider"};
  Text Txt_lessCount{this, "Txt_lessCount"};
};
