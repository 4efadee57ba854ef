-- A later version of the content, for tests: what was wrong in the program itself is mended.
require "bundles"
require "messages"

-- PASSING=1: each operation is replaced by a script that changes nothing, and nothing may change.
if os.getenv("PASSING") then
  for _, operation in ipairs(operations()) do
    hotfix(("%s(%s)"):format(operation.name, operation.parameters), function(...) return original(...) end)
  end
  return
end

-- The cross of a prompt no longer closes it.
hotfix("PromptPage.OnColseClick", function() MainManager.UI():setHurryPrompt("来自更新") end)

-- The shop asked for half of what things cost.
hotfix("ShopData.getItemSalePriceByShopID", function(id) return original(id) * 2 end)

-- Nobody should buy several at once for now.
hotfix("Page_Shop.OnInitHotFixUI", function(page) page.Btn_add:setActive(false) end)

-- Each row tells how many are left, in a field that it didn't have.
hotfix("Solitem.RefreshItemGoods", function(row, goods, screen)
  original()
  local left = row.Txt_left
  if not left then
    left = Util.CopyObj(row.Txt_name)
    left.name = "Txt_left"
    Util.SetParent(left, row:node(), false)
  end
  left:setText("余" .. goods.AmoutCanBuy)
end)
