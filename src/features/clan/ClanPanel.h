#pragma once
// Base class for the parts of the clan screen. `Registration` adds a part to the screen's node that has the given name:
//
//   class ClanShop : public ClanPanel { ... };
//   const ClanPanel::Registration<ClanShop> registration{"Tran_Clan_Shop"};
#include "features/clan/Page_Clan.h"
#include "features/clan/clan_screens.h"

class ClanPanel : public UIBase {
public:
  template <class Panel>
  struct Registration {
    explicit Registration(std::string_view place) {
      all().push_back({place, [](Node& node) -> ClanPanel& { return node.add<Panel>(); }});
    }
  };

  virtual void opened() {}  // called when the screen shows this panel or a node that contains it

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
