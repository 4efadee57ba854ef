-- Each row is the item that represents silver, stamina, points or a similar award, for example in lists of awards.
-- Id: type of the award. content/tables/README.md lists the usual ones.
-- ItemId: the item (ConfigItem): 69990400 + type, except for silver.
ResourceItemConfig = {}

local function resource(type, sprite)
  local item = type == 1 and 69990301 or 69990400 + type
  ResourceItemConfig[type .. ""] = {Id = type, ItemId = item, Resource = sprite}
end
resource(1, "icon_silver")
resource(2, "icon_ingot")
resource(3, "icon_lord_exp")
resource(5, "icon_affairs_point")
resource(6, "icon_tower_order")
resource(8, "icon_stamina")
resource(9, "icon_arena_ticket")
resource(11, "icon_wood")
resource(13, "icon_iron")
resource(15, "icon_food")
resource(20, "icon_gold")
resource(30, "icon_prestige")
resource(31, "icon_contribution")
resource(32, "icon_clan_fund")
resource(33, "icon_warrior_exp")
resource(34, "icon_clan_exp")
resource(35, "icon_clan_chest")
resource(36, "icon_clan_gold")
resource(37, "icon_merit")
resource(38, "icon_clan_chest")
resource(41, "icon_activity")
resource(42, "icon_exploit")
resource(61, "icon_tower_point")
resource(91, "icon_bandit_ticket")
resource(92, "icon_mine_ticket")
resource(93, "icon_siege_ticket")
resource(100, "icon_troops")
resource(101, "icon_infantry")
resource(102, "icon_cavalry")
resource(103, "icon_archers")
resource(200, "icon_gold")
resource(300, "icon_event_coin")
resource(301, "icon_matchless_order")
resource(302, "icon_matchless_order_new")
resource(401, "icon_spring")
resource(402, "icon_summer")
resource(403, "icon_autumn")
resource(404, "icon_winter")
resource(501, "icon_county_point")
resource(502, "icon_royal_point")
ResourceItemConfig["903"] = {Id = 903, ItemId = 63000903, Resource = "icon_flag"}  -- token for battles against matchless generals
-- relocation order, which moves the exile base to a chosen place
ResourceItemConfig["902"] = {Id = 902, ItemId = 64000902, Resource = "icon_move_order"}
