#pragma once
// A part of the city screen with its own state. One line in its source file adds it to the screen:
//
//   class OnlineGift : public CityPanel {
//   public:
//     using CityPanel::CityPanel;
//     void load() override { onTap([this] { claim(); }, screen.Btn_GiftOnline); }
//   };
//   const CityPanel::Joins<OnlineGift> joins{CityPanel::Place::OnlineGift};
#include <functional>
#include <memory>
#include <vector>

#include "ui/ScreenPart.h"
#include "ui/controls.h"

class Page_CityUI;

class CityPanel : public ScreenPart<Page_CityUI> {
public:
  using ScreenPart::ScreenPart;

  // The city screen calls these functions when:
  virtual void refresh() {}   // the player's data has changed, or the panel was just created
  virtual void shown() {}     // the screen is visible again after another one has closed
  virtual void collapse() {}  // the player touches the ground or opens another screen, so open menus must close
  virtual void update() {}    // a new frame begins
  virtual void release() {}

  // Order in which the panels load and refresh.
  enum class Place {
    MainButtons,
    SceneButtons,
    ExileMapButtons,
    MapSide,
    LordPanel,
    HarvestPrompts,
    Buffs,
    ActivityButtons,
    TaskTracker,
    OnlineGift,
    RedEnvelopes,
    WarNotice,
    Assistant,
    ChatLine,
    OwnCityArrow,
    SpecialActivities,
  };
  template <class Panel>
  struct Joins {
    explicit Joins(Place place) {
      join(place, [](Page_CityUI& screen) -> std::unique_ptr<CityPanel> { return std::make_unique<Panel>(screen); });
    }
  };
  static std::vector<std::unique_ptr<CityPanel>> all(Page_CityUI& screen);

protected:
  // Runs `action` when the player taps the control. Before that, clears the tab that an earlier link has requested.
  void onTap(std::function<void()> action, const ControlBase& control) const;

private:
  using Make = std::unique_ptr<CityPanel> (*)(Page_CityUI&);
  static void join(Place place, Make make);
};
