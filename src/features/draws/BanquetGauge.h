#pragma once
// Gauge in the banquet hall, where the player can win random generals. The gauge rises each time until it is full. At certain
// values, the player can open boxes with awards.
#include "engine/tween.h"
#include "ui/Com_PropIcon.h"
#include "ui/Rows.h"

struct ConfigDrawAward;

class BanquetGauge : public UIBase {
public:
  bool full() const { return Sld_atmosphereprogress->value() >= 1; }
  void show();  // shows the value that the server sent last

protected:
  void OnLoadedUIObj() override;

private:
  struct Box : UIBase {
    Tran Tran_glow{this, "Tran_glow"};
    Image Img_box{this, "Img_box"};
    Text Txt_box{this, "Txt_box"};
    Tween shake;

    void OnLoadedUIObj() override;
    void setReady(bool ready);  // if `ready`, the box glows and shakes to attract attention
  };
  struct Line : UIBase {
    Text Txt_Dec{this, "Txt_Dec"};
  };
  struct Reward : UIBase {
    Widget<Com_PropIcon> icon{this, "Com_PropIcon"};
  };

  Slider Sld_atmosphereprogress{this, "Sld_atmosphereprogress"};
  RowTemplate<Box> Sol_box{this, "RewardBox/Sol_box"};
  Button Btn_yanhuiqifenghelp{this, "Btn_yanhuiqifenghelp"};

  Tran Tran_ThePartyAtmosphere{this, "Tran_ThePartyAtmosphere"};
  RowTemplate<Line> Sol_banquetdec{this, "Tran_ThePartyAtmosphere/Tran_banquetdecArea/Sol_banquetdec"};
  RowTemplate<Reward> Sol_reward{this, "Tran_ThePartyAtmosphere/Gifts/Tran_rewards/Sol_reward"};
  Button Btn_PartyAtmosphereClose{this, "Tran_ThePartyAtmosphere/Btn_PartyAtmosphereClose"};

  Rows<Box> boxes_{Sol_box};
  Rows<Line> lines_{Sol_banquetdec};
  Rows<Reward> rewards_{Sol_reward};

  void showBox(Box& box, const ConfigDrawAward& row);
  void explain();
};
