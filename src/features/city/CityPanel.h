#pragma once
// A part of the city screen, such as the chat line. A `Registration` in its source file adds it to the screen:
//
//   class OnlineGift : public CityPanel {
//   public:
//     using CityPanel::CityPanel;
//     void load() override { onTap([this] { claim(); }, screen.Btn_GiftOnline); }
//   };
//   const CityPanel::Registration<OnlineGift> registration{CityPanel::Place::OnlineGift};
#include <functional>
#include <memory>
#include <vector>

#include "ui/ScreenPart.h"
#include "ui/controls.h"

class Page_CityUI;

class CityPanel : public ScreenPart<Page_CityUI> {
public:
  using ScreenPart::ScreenPart;

  virtual void refresh() {}   // called after load(), and when the player's data has changed
  virtual void shown() {}     // called when the player returns to the city screen from another screen
  virtual void collapse() {}  // closes open menus; called, for example, when the player moves the camera
  virtual void update() {}    // called in each frame
  virtual void release() {}   // called when the city screen closes

  // Order in which the panels load and refresh.
  enum class Place {
    MainButtons,
    SceneButtons,
    ExileMapButtons,
    ScenePanel,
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
  struct Registration {
    explicit Registration(Place place) {
      join(place, [](Page_CityUI& screen) -> std::unique_ptr<CityPanel> { return std::make_unique<Panel>(screen); });
    }
  };
  static std::vector<std::unique_ptr<CityPanel>> all(Page_CityUI& screen);

protected:
  // Runs `action` when the player taps the control. Before that, calls UIDataManager::ResetUIName(), so that the next screen
  // doesn't open on a tab that was requested earlier.
  void onTap(std::function<void()> action, const ControlBase& control) const;

private:
  using Make = std::unique_ptr<CityPanel> (*)(Page_CityUI&);
  static void join(Place place, Make make);
};
