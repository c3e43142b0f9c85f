#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

struct Offer {
    std::string Name;
    int Price = 10;
};
BOOST_DESCRIBE_STRUCT(Offer, (), (Name, Price))
struct OfferConfig {
    int Count = 3;
    std::vector<Offer> Offers;
};
BOOST_DESCRIBE_STRUCT(OfferConfig, (), (Count, Offers))

TEST(Config, IsReadOnceAndNamesItsMistakesByLine) {
    const auto folder =
        std::filesystem::path(testing::TempDir()) / ("cardkeep-config-" + std::to_string(getpid()));
    SetContentFolder(folder);
    WriteFile(folder / "config/offers.json", R"({
        "Offers": [
            { "Name": "Pouch" },
            { "Name": "Jar", "Prise": 5 }
        ]
    })");
    const Config<OfferConfig> config("offers");
    EXPECT_EQ(config->Count, 3);
    EXPECT_EQ(config->Offers.at(1).Name, "Jar");
    EXPECT_EQ(&*config, &*Config<OfferConfig>("offers"));
    OfferConfig value;
    EXPECT_THAT(ConfigFile::Check("offers", TypeOf<OfferConfig>(), &value),
                ElementsAre("config/offers.json:4: there is no member Prise"));
    Config<OfferConfig>::Replace("offers", {.Count = 7});
    EXPECT_EQ(Config<OfferConfig>("offers")->Count, 7);
    EXPECT_EQ(Config<OfferConfig>("missing")->Count, 3);
    ConfigFile::Clear();
    SetContentFolder({});
    std::filesystem::remove_all(folder);
}

}
