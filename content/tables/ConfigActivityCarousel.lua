-- Each row is the banner of a special event on the city screen.
-- ActivityId: the event (ConfigActivity).
-- Desc: text on the banner. "0" = the banner says whether the event is open.
ConfigActivityCarousel = {
  ["1002"] = {ActivityId = 1002, BannerName = "banner_county", Desc = "0"},
  ["1011"] = {ActivityId = 1011, BannerName = "banner_treasure", Desc = "0"},
  ["1013"] = {ActivityId = 1013, BannerName = "banner_clans", Desc = "0"},
  ["1016"] = {ActivityId = 1016, BannerName = "banner_royal", Desc = "0"},
}
