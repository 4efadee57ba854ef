-- Each row is a city on the world map. Each state has five cities.
-- Id: state * 100 + number. 104 is the fourth city of state 1.
-- CityType: 1 = imperial city, 2 = royal city, 3 = county city, 4 = town, 5 = small town.
-- Neutral: 1 = clans can't besiege the city. Only the first city of each state has a 1.
-- Activity: 1 = clans fight for the city in a contest instead.
-- Neigbhors: cities to which roads lead, joined by "|".
-- ReviveTime: seconds until defeated guards return. If a clan holds the city, GuardReviveTime in ConfigBuilding applies instead.
-- Commander: name of the defender if no player holds the city.
-- CityBuffId: the city's bonuses at level 1 (ConfigCityBuff), joined by "|". The government office and the siege screen only
--   show the first one.
-- Num: number of the city in the 3D scene of the world map.
-- BuildLimit: highest level of the city's buildings.
-- FirstAward: awards for conquering the city while it belongs to no clan.
-- Not used: Distances.
-- After changing `roads`, run scripts/draw_world.py, which draws them on the map. It also contains the positions of the cities.
ConfigCity = {}

local cities = {
  {"邺城", "南皮", "邯郸", "巨鹿", "渤海"},        -- Ji: Ye, Nanpi, Handan, Julu, Bohai
  {"陈留", "濮阳", "东郡", "鄄城", "泰山"},        -- Yan: Chenliu, Puyang, Dong, Juancheng, Taishan
  {"许昌", "汝南", "颍川", "谯郡", "陈郡"},        -- Yu: Xuchang, Runan, Yingchuan, Qiao, Chen
  {"临淄", "北海", "东莱", "平原", "乐安"},        -- Qing: Linzi, Beihai, Donglai, Pingyuan, Le'an
  {"蓟城", "北平", "辽东", "代郡", "渔阳"},        -- You: Ji, Beiping, Liaodong, Dai, Yuyang
  {"成都", "汉中", "江州", "梓潼", "建宁"},        -- Yi: Chengdu, Hanzhong, Jiangzhou, Zitong, Jianning
  {"武威", "天水", "陇西", "金城", "安定"},        -- Liang: Wuwei, Tianshui, Longxi, Jincheng, Anding
  {"长安", "洛阳", "弘农", "河内", "冯翊"},        -- Sili: Chang'an, Luoyang, Hongnong, Henei, Fengyi
  {"晋阳", "上党", "雁门", "西河", "云中"},        -- Bing: Jinyang, Shangdang, Yanmen, Xihe, Yunzhong
  {"建业", "吴郡", "会稽", "庐江", "柴桑"},        -- Yang: Jianye, Wu, Kuaiji, Lujiang, Chaisang
  {"江陵", "襄阳", "江夏", "长沙", "武陵"},        -- Jing: Jiangling, Xiangyang, Jiangxia, Changsha, Wuling
  {"下邳", "彭城", "小沛", "广陵", "琅琊"},        -- Xu: Xiapi, Pengcheng, Xiaopei, Guangling, Langya
  {"番禺", "交趾", "合浦", "苍梧", "郁林"},        -- Jiao: Panyu, Jiaozhi, Hepu, Cangwu, Yulin
}
local roads = {  -- between cities of different states
  {102, 501}, {103, 201}, {105, 404}, {104, 902}, {202, 304}, {203, 804}, {205, 405}, {204, 1203}, {303, 802}, {302, 1103}, {305, 1202},
  {402, 1205}, {504, 903}, {602, 702}, {602, 801}, {603, 1105}, {605, 1302}, {705, 805}, {705, 904}, {803, 1102}, {805, 904},
  {1002, 1204}, {1004, 1202}, {1005, 1103}, {1005, 1304}, {1104, 1301}, {1105, 1305},
}

local imperial, royal, county, town, smallTown = 1, 2, 3, 4, 5
local kinds = {county, town, town, smallTown, smallTown}  -- CityType of the five cities in a state; `capitals` lists the exceptions
local capitals = {[101] = royal, [601] = royal, [1001] = royal, [801] = imperial}
local limits = {10, 10, 10, 10, 8}  -- BuildLimit for each CityType; the bonuses (ConfigCityBuff) have ten levels

local function connect(from, to)
  local city = ConfigCity[from .. ""]
  city.Neigbhors = city.Neigbhors .. (city.Neigbhors == "" and "" or "|") .. to
  city.Distances = city.Distances .. (city.Distances == "" and "" or "|") .. (from // 100 == to // 100 and 600 or 1800)  -- seconds; states are farther apart
end

for state = 1, #cities do
  for number = 1, 5 do
    local id = state * 100 + number
    local kind = capitals[id] or kinds[number]
    ConfigCity[id .. ""] = {
      Id = id, Name = cities[state][number], State = state, Num = (state - 1) * 5 + number, CityType = kind,
      Neutral = number == 1 and 1 or 0, Activity = number == 1 and kind ~= imperial and 1 or 0,
      Neigbhors = "", Distances = "", ReviveTime = 1800, Commander = "守城都尉", CityBuffId = kind * 100 + 1 .. "", BuildLimit = limits[kind],
      FirstAward = "21_64000001_" .. 6 - kind .. "|1_0_" .. 60000 - 10000 * kind,
    }
  end
  for number = 2, 5 do  -- roads from the first city of a state to the others
    connect(state * 100 + 1, state * 100 + number)
    connect(state * 100 + number, state * 100 + 1)
  end
end
for i = 1, #roads do
  connect(roads[i][1], roads[i][2])
  connect(roads[i][2], roads[i][1])
end
