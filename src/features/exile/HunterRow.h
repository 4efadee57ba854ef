#pragma once
// Base class for the rows of the treasure hunt's rankings. Shows a player's rank, country, name and score.
#include <limits>

#include "features/exile/hunt_looks.h"
#include "ui/RankBadge.h"

class HunterRow : public UIBase {
protected:
  void show(int rank, int countryId, const std::string& name, const std::string& score) {
    RankBadge{Img_RankBg, Txt_RankText1, std::numeric_limits<int>::max()}.show(rank);
    huntLooks::showCountry(Img_RankCounty, countryId);
    Txt_RankText2->setPlain(name);
    Txt_RankText3.show(score);
  }

  Image Img_RankBg{this, "Img_RankBg"}, Img_RankCounty{this, "Img_RankCounty"};
  Text Txt_RankText1{this, "Txt_RankText1"}, Txt_RankText2{this, "Txt_RankText2"}, Txt_RankText3{this, "Txt_RankText3"};
};
