-- Takes screenshots of shared widgets: ./run --gallery --headless --play tests/play/gallery.lua
provoke("消息发送错误")  -- this error in the log is expected, because there is no server

-- Takes a screenshot of a page, and of each window that its buttons open. Each entry of `opens` contains the button, the control
-- that closes the window ("beside" if a tap outside the window closes it), and how many taps this needs (default 1).
local function page(name, opens)
  drag("Tran_names", 0, -600) wait(0.5)
  while not pcall(tap, name, 1) do drag("Tran_names", 0, 200) wait(0.5) end
  wait(0.7)
  screenshot(name)
  for _, opened in ipairs(opens or {}) do
    local button, close, taps = table.unpack(opened)
    tap(button) wait(1)
    screenshot(name .. ", " .. button)
    for _ = 1, taps or 1 do
      if close == "beside" then startTouch(0.99, 0.5, 0.99, 0.5) else tap(close) end
      wait(0.5)
    end
  end
end

page("Com_HeadIconNarrow")
page("Com_HeroHeadIcon")
page("Com_LittleRedDot")
page("Com_PropIcon")
page("Com_PropTips")
page("Com_ScrollComponent")
page("Com_Time")
page("Com_UiTitle")
page("Pictures")
page("Texts")
page("UIModelManager")

page("Com_DecTip", {{"equipment", "beside"}, {"against what is worn", "beside"}, {"unrolled equipment", "beside"}, {"a skill", "beside"}})
page("Com_DecTipItem", {{"an item", "beside"}, {"a lacking material", "beside"}, {"Com_DecTipItemVertical", "beside"}})
page("Com_WarriorAttributeShow", {{"to look at", "Btn_AttributeClose"}, {"to sell", "Btn_Cancel"}, {"to take off the market", "Btn_Cancel"}})
page("Page_General_Award", {{"three awards", "Img_Mask_bg"}, {"two pages of them", "Img_Mask_bg", 2}, {"a title", "Img_Mask_bg"}})
page("Page_UpLvPrompt", {{"a warning", "Page_UpLvPrompt/Btn_close"}})
page("Page_help", {{"the rules of a feature", "Page_help/Btn_close"}})
page("Page_numerKeyBoard", {{"Btn_number", "Btn_ok"}})
page("Page_popUp", {{"OK", "Page_popUp/Btn_close"}, {"OK, cancel", "Page_popUp/Btn_close"}, {"with a link", "升级仓库"}, {"purchase", "Page_popUpShop/Btn_close"}, {"short message", "beside"}})
page("SolAwordItem", {{"Page_BoxShow", "beside"}})
