-- Each row is a tab of the Jingzhou event. Constants 375 to 378 in GlobalConfig say which tab is which.
-- Desc1, Desc2, Desc3: texts on the tab.
-- image: two sprites for the sign-in tab, joined by "|".
-- ItemShow: sum of the awards for winning all ten battles once, including constant 374 in GlobalConfig.
ConfigJingzhouDispatch = {
  ["1"] = {Id = 1, Name = "Jingzhou_tab_sign", image = "jingzhou_banner_1|jingzhou_banner_2"},
  ["2"] = {Id = 2, Name = "Activity_jzjb_title", Desc1 = "Jingzhou_levels_1", Desc2 = "Jingzhou_levels_2", Desc3 = "Jingzhou_levels_3", image = "0", ItemShow = "300_0_450|21_64000001_1|21_65000001_5|21_65000002_5|21_64000101_10"},
  ["3"] = {Id = 3, Name = "Jingzhou_tab_saint", Desc1 = "Jingzhou_saint_1", Desc2 = "Jingzhou_saint_2", Desc3 = "Jingzhou_saint_3", image = "0"},
  ["4"] = {Id = 4, Name = "Jingzhou_tab_store", Desc1 = "Jingzhou_store_1"},
}
