#pragma once
// A part of the clan screen, with its own layout, controls and state, in a file of its own. It joins the screen at the node of
// a name:
//
//   class ClanShop : public ClanPanel { ... };
//   const ClanPanel::Joins<ClanShop> joins{"Tran_Clan_Shop"};
#include "features/clan/Page_Clan.h"
#include "features/clan/clan_screens.h"

class ClanPanel : public UIBase {
public:
  template <class Panel>
  struct Joins {
    explicit Joins(std::string_view place) {
      all().push_back({place, [](Node& node) -> ClanPanel& { return node.add<Panel>(); }});
    }
  };

  virtual void opened() {}  // the screen has brought it, or what it lies in, to the front

protected:
  Page_Clan& screen() const { return *screen_; }

private:
  friend Page_Clan;
  struct Kind {
    std::string_view place;
    ClanPanel& (*add)(Node& node);
  };
  Ref<Page_Clan> screen_;

  static std::vector<Kind>& all();
};
