/*
 * Gallery samples of titles and of timers with fixed durations.
 */
#include "tools/GalleryPage.h"
#include "ui/Com_SequentialTimer.h"
#include "ui/Com_Time.h"

static const GalleryItem titles{"Com_UiTitle", [](GalleryPage& page) {
                                  page.ShowTitle(page.place("of a screen", {900, 80}), "兵营", {}, [] {});
                                  page.ShowErjiTitle(page.place("Com_erjiTitle, of a window", {360, 48}), "规则说明");
                                }};

static const GalleryItem times{
    "Com_Time", [](GalleryPage& page) {
      // Counted in seconds, 3725 is 1:02:05; the 90061 below is one day, one hour, one minute and
      // one second, so that all units appear.
      page.show<Com_Time>("down", {160, 32}).SetTime(3725);
      page.show<Com_Time>("in words", {280, 32}).SetTime(90061, {.type = TimeState::DD_HH_MM_SS, .Fromt = true});
      Com_SequentialTimer::SetSequentialTimer(page, page.place("Com_SequentialTimer", {160, 32}), true);
    }};
