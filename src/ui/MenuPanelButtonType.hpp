#pragma once

#include "engine/reflection/Describe.hpp"

namespace Ui {

// What a button of the menu opens.
enum class MenuPanelButtonType {
    BotsNews = 0,
    DailyRewardsCalendar = 1,
    Map = 2,
    Build = 3,
    Settings = 4,
    Collectable = 5,
    Shop = 6,
    Statistic = 7
};
BOOST_DESCRIBE_ENUM(MenuPanelButtonType, BotsNews, DailyRewardsCalendar, Map, Build, Settings, Collectable,
                    Shop, Statistic)

}
