-- Checks that the hotfixes of an update have changed the shop.
comeBack()
tap("Dispaly/Btn_2") waitFor("Tran_itemInfo") tap("扫荡券")
waitForWords("Txt_totelCost", "10") gone("Tran_ui_r/Btn_add")
waitFor("Txt_left") waitForWords("Txt_left", "余") screenshot("mended")
press("Back") gone("Page_Shop")

-- A hotfix can pass a row of its own, which C++ code uses after the call: here, while it loads the sound.
local voices = 0
hotfix("MusicManager.playInChannel", function(self, channel, row, cached)
  voices = voices + 1
  return original(self, channel, {Id = row.Id, Name = row.Name, Loop = row.Loop, Volume = 20, Sound3D = row.Sound3D}, cached)
end)
for _ = 1, 3 do tap("Btn_Generals") waitFor("Page_General") wait(1) press("Back") gone("Page_General") end
assert(voices > 0, "no general has spoken")

-- Play scripts can read tables without keys that the C++ code doesn't know.
package.preload["Data/ConfigDrop"] = function() ConfigDrop = {{Id = 5, Drop = "a"}, {Id = 6, Drop = "b"}} end
assert(ConfigUtil.mConfigDropData[6].Drop == "b")
