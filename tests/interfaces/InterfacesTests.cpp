#include "engine/reflection/Reflection.hpp"
#include "foundation/math/IndexGenerator.hpp"
#include "ui/PanelName.hpp"

#include <gmock/gmock.h>

#include <map>

namespace {

using Ui::PanelName;

TEST(PanelName, IsTheHashOfItsName) {
    const std::map<std::string, std::string> renamed{
        {"OfferOnePlusTwo", "OfferOnePlusTwoPanel"},
        {"RateusSorryPanel", "RateUsSorryPanel"},
    };
    const auto names = engine::TypeOf<PanelName>().Values;
    EXPECT_EQ(names.size(), 71u);
    for (const auto& [name, value] : names) {
        const auto place = renamed.find(std::string(name));
        const std::string hashed = place == renamed.end() ? std::string(name) : place->second;
        EXPECT_EQ(value, Foundation::IndexGenerator::GenerateIndex(hashed)) << name;
    }
}

}
