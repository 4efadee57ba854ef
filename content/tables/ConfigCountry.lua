-- Each row is a country.
-- Icon, Icon2, Icon3: emblem, banner, and flag beside city names on the world map.
-- State: states of the country, joined by "|". Capital: its royal city.
-- Not used: CountryType.
ConfigCountry = {
  ["1"] = {CountryId = 1, CountryType = "wei", Name = "魏", Icon = "country_wei", Icon2 = "country_banner_wei", Icon3 = "country_flag_wei", State = "1|2|3|4|5", Capital = 101},
  ["2"] = {CountryId = 2, CountryType = "shu", Name = "蜀", Icon = "country_shu", Icon2 = "country_banner_shu", Icon3 = "country_flag_shu", State = "6|7|8|9", Capital = 601},
  ["3"] = {CountryId = 3, CountryType = "wu", Name = "吴", Icon = "country_wu", Icon2 = "country_banner_wu", Icon3 = "country_flag_wu", State = "10|11|12|13", Capital = 1001},
}
