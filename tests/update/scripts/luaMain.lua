-- An update for tests. Its hotfixes change what C++ functions do.
require "bundles"
require "messages"

-- If the environment variable PASSING is set, each C++ function that can be hotfixed gets a hotfix that only calls the original.
-- The game must behave as before.
if os.getenv("PASSING") then
  for _, operation in ipairs(operations()) do
    hotfix(("%s(%s)"):format(operation.name, operation.parameters), function(...) return original(...) end)
  end
  return
end

-- The close button of a prompt shows a message instead of closing the prompt.
hotfix("PromptPage.OnColseClick", function() MainManager.UI():setHurryPrompt("来自更新") end)

-- Doubles the prices of the shop.
hotfix("ShopData.getItemSalePriceByShopID", function(id) return original(id) * 2 end)

-- Hides the plus button that raises the number of items to buy.
hotfix("Page_Shop.OnInitHotFixUI", function(page) page.Btn_add:setActive(false) end)

-- Shows in each row of the shop how many more of this item the player can buy.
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
